namespace Wickward.Game;

/// <summary>A wish of the day or the week. Saved as it was drawn, so that an update of the game does not change it.</summary>
public sealed class MinorQuestInfo
{
    public int minorQuestIndex;
    public string questId = "";
    public int stageIndex;
    /// <summary>Drawn every time, before the others.</summary>
    public bool forceSelected;
    public int rewardBattlePoint;
}
