namespace Wickward.Game;

/// <summary>Reward of an idle chest: gold of this run, or hearts.</summary>
public sealed class IdleChestReward
{
    public IdleRewardType rewardType;
    public int value;
}
