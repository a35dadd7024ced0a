namespace Wickward.Game;

public sealed class BattlePassMilestoneInfo : RewardTrackMilestone
{
    public int progressPoint;
}
