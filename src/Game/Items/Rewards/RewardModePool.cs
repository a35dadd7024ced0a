namespace Wickward.Game;

/// <summary>Draws from a pool. The item of the reward only stands for the pool in pictures.</summary>
public sealed class RewardModePool : IRewardMode
{
    public RewardPool pool = new();

    public List<RewardBridgeInfo> GetReward(int itemId, int baseAmount, int constant) => pool.Draw(itemId, constant + baseAmount);
}
