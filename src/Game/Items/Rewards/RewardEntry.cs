namespace Wickward.Game;

/// <summary>One reward of any feature: what is given, and how much.</summary>
public sealed class RewardEntry
{
    public int rewardItemId, baseAmount, constantAmount, rarityId;

    public RewardEntry() { }
    public RewardEntry(int itemId, int amount) : this(itemId, amount, 0) { }
    public RewardEntry(int itemId, int amount, int rarity) => (rewardItemId, baseAmount, rarityId) = (itemId, amount, rarity);

    public List<RewardBridgeInfo> GetReward()
    {
        var rarity = ItemBridge.GetItemInfo(rewardItemId).IsEquipment ? rarityId : ItemBridge.GetResourceInfoFromItem(rewardItemId)?.rarity ?? 0;
        return [new() { itemId = rewardItemId, rarityId = rarity, amount = baseAmount }];
    }

    /// <summary>Pays, and keeps what was paid until somebody shows it.</summary>
    public void ClaimReward(float multiplicativeModifier, float additiveModifier, RewardRoundingMode roundingMode)
    {
        var paid = new List<RewardBridgeInfo>();
        foreach (var line in GetReward())
        {
            line.amount = Round((line.amount + additiveModifier) * multiplicativeModifier, roundingMode);
            var item = ItemBridge.GetItemInfo(line.itemId);
            if (item.IsResource) ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(item.resourceId, line.amount, false));
            else if (item.IsEquipment && line.amount > 0) EquipmentBridge.UpdateEquipmentAmount([new(item.equipmentId, line.rarityId, line.amount)]);
            if (line.amount > 0) paid.Add(line);
        }
        RewardBridge.AddCacheReward(paid);
    }

    static int Round(float amount, RewardRoundingMode mode) => mode switch
    {
        RewardRoundingMode.Ceil => (int)MathF.Ceiling(amount),
        RewardRoundingMode.Floor => (int)MathF.Floor(amount),
        RewardRoundingMode.Round => (int)Math.Round((double)amount, MidpointRounding.ToEven),
        _ => (int)amount,
    };
}
