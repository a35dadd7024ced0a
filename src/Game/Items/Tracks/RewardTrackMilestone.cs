namespace Wickward.Game;

public abstract class RewardTrackMilestone
{
    public RewardEntry premiumReward = new(), freeReward = new();
}
