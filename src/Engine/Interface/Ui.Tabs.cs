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
                if (s_choices[at].Sound != "") Play(s_choices[at].Sound);
                ((Toggle)s_choices[at]).IsOn = true;
                break;
            }
        }
        s_choices.Clear();
    }
}
