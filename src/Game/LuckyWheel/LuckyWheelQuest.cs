namespace Wickward.Game;

/// <summary>Chips for so many minutes of play, or for a sponsor.</summary>
public sealed class LuckyWheelQuest
{
    public int index;
    /// <summary>Key of its text; the minutes are filled in.</summary>
    public string questName = "";
    /// <summary>Minutes of play in one day.</summary>
    public int questValue;
    public RewardEntry reward = new();
    public int claimCount = 1;
    /// <summary>True when a sponsor must be watched for it.</summary>
    public bool hasAds;
}
