namespace Wickward.Game;

/// <summary>A lamp of the road with its rewards, lit by so many points.</summary>
public sealed class BattlePassMilestoneInfo : RewardTrackMilestone
{
    public int progressPoint;
}
