namespace Wickward.Game;

/// <summary>Grows with the furthest stage that was reached on the first difficulty.</summary>
public class RewardModeScaling : IRewardMode
{
    public int rewardScalingModel;

    protected int Scale(int baseAmount) => ScaleAt(baseAmount, MapProgress.In(0).highestWorldIndex);

    /// <summary>The amount for a player who has come as far as this stage.</summary>
    public int ScaleAt(int baseAmount, int stage) => RewardBridge.GetRewardScalingModel(rewardScalingModel)?.GetScaledReward(baseAmount, stage) ?? baseAmount;

    public virtual List<RewardBridgeInfo> GetReward(int itemId, int baseAmount, int constant) =>
        [new() { itemId = itemId, rarityId = ItemBridge.GetResourceInfoFromItem(itemId)?.rarity ?? 0, amount = constant + Scale(baseAmount) }];
}
