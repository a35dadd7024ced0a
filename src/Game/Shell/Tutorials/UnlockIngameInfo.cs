namespace Wickward.Game;

/// <summary>One walk-through of one or more steps.</summary>
public sealed class UnlockIngameInfo
{
    public string featureName = "";
    /// <summary>Key of its text: one line for each step, with a | between them.</summary>
    public string dialogue = "";
    /// <summary>One flag for each step. Points at the target; else only the line is shown.</summary>
    public string hasTut = "1";
    /// <summary>Only a tap on the target leads on.</summary>
    public string forceTap = "1";
    /// <summary>Not before this world is open in this tier.</summary>
    public int ngplusIndex, worldIndex;
    /// <summary>Shown large before the first step.</summary>
    public SpriteFrame? image;
    /// <summary>Told once in a life; else each time somebody asks.</summary>
    public bool saveDataShowed = true;

    public string[] Lines => Texts.Get(dialogue).Split('|');

    public static bool Flag(string flags, int step) => flags.Split('|') is var parts && step < parts.Length && parts[step] == "1";
}
