namespace Wickward.Game;

/// <summary>A wish of the day or the week. What was drawn is kept as it was, also when the content changes.</summary>
public sealed class MinorQuestInfo
{
    public int minorQuestIndex;
    public string questId = "";
    public int stageIndex;
    /// <summary>It hangs there every time.</summary>
    public bool forceSelected;
    public int rewardBattlePoint;
}
