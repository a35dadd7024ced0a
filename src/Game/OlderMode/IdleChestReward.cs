namespace Wickward.Game;

/// <summary>What one idle chest pays: gold of this run, or hearts for the hero.</summary>
public sealed class IdleChestReward
{
    public IdleRewardType rewardType;
    public int value;
}
