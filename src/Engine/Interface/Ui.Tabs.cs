namespace Wickward.Engine;

/// <summary>Q and E open the tab before and after the one that is open, wherever the focus stands.</summary>
public static partial class Ui
{
    static void TurnTab(int step)
    {
        s_keysUsed = true;
        FindChoices();
        s_choices.RemoveAll(static choice => choice is not Toggle { OneOfMany: true });
        var open = s_choices.FindIndex(static choice => ((Toggle)choice).IsOn);
        if (open >= 0)
        {
            // Of several rows of tabs the first one turns.
            var row = s_choices[open].Object.Parent;
            for (var at = open + step; at >= 0 && at < s_choices.Count; at += step)
            {
                if (s_choices[at].Object.Parent != row) continue;
                Open((Toggle)s_choices[at]);
                break;
            }
        }
        s_choices.Clear();
    }

    /// <summary>Keys begin on the new page, where its owner wants them or with its first control. Where it has none they stay on the tab.</summary>
    static void Open(Toggle tab)
    {
        if (tab.Sound != "") Play(tab.Sound);
        Focused = null;
        tab.IsOn = true;
        if (Focused == null && tab.Page is { } page) FocusFirst(page);
        if (Focused == null) Choose(tab);
    }
}
