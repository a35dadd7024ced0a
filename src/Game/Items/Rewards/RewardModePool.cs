namespace Wickward.Game;

/// <summary>Drawn from many: the item of the reward only stands for them.</summary>
public sealed class RewardModePool : IRewardMode
{
    public RewardPool pool = new();

    public List<RewardBridgeInfo> GetReward(int itemId, int baseAmount, int constant) => pool.Draw(itemId, constant + baseAmount);
}
