namespace Wickward.Engine;

/// <summary>Changing tabs with Q and E, wherever the focus is.</summary>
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
            // With several rows of tabs, only the first one is changed.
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

    /// <summary>Opens a tab. The focus goes where the page's code sets it, else to its first control, else to the tab.</summary>
    static void Open(Toggle tab)
    {
        if (tab.Sound != "") Play(tab.Sound);
        Focused = null;
        tab.IsOn = true;
        if (Focused == null && tab.Page is { } page) FocusFirst(page);
        if (Focused == null) Choose(tab);
    }
}
