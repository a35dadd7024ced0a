namespace Wickward.Game;

/// <summary>A prize for enough wishes of a day or week.</summary>
public sealed class QuestMilestoneInfo
{
    public int milestoneIndex;
    public RewardEntry milestoneReward = new();
}
