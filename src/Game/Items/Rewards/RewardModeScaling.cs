namespace Wickward.Game;

/// <summary>Grows with the furthest stage that was reached on the first difficulty.</summary>
public class RewardModeScaling : IRewardMode
{
    public int rewardScalingModel;

    protected int Scale(int baseAmount) =>
        RewardBridge.GetRewardScalingModel(rewardScalingModel)?.GetScaledReward(baseAmount, MapProgress.In(0).highestWorldIndex) ?? baseAmount;

    public virtual List<RewardBridgeInfo> GetReward(int itemId, int baseAmount, int constant) =>
        [new() { itemId = itemId, rarityId = ItemBridge.GetResourceInfoFromItem(itemId)?.rarity ?? 0, amount = constant + Scale(baseAmount) }];
}
