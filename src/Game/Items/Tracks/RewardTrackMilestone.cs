namespace Wickward.Game;

/// <summary>A milestone on a track of rewards, with one in the gilded row and a free one.</summary>
public abstract class RewardTrackMilestone
{
    public RewardEntry premiumReward = new(), freeReward = new();
}
