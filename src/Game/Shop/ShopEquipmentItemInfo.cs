namespace Wickward.Game;

/// <summary>A kind of chest: what opens it, and what may be in it.</summary>
public sealed class ShopEquipmentItemInfo
{
    /// <summary>Number of times a day that it opens for free, and for a sponsor.</summary>
    public int freeOpenAmount, adsOpenAmount;
    /// <summary>The chest's own key, and the other one that is taken when there are not enough.</summary>
    public ItemReference itemOpenRef = new(), itemOpenGemRef = new(), itemOpenMultipleRef = new(), itemOpenMultipleGemRef = new();
    public int priceOpen, priceOpenGem, priceOpenMultiple, priceOpenMultipleGem;
    /// <summary>Every so many chests this rarity is certain.</summary>
    public int milestoneRarity, milestoneChestCount;
    public List<ShopEquipmentItemRarityInfo> rarityInfos = [];

    /// <summary>Chance of this rarity as text, in percent.</summary>
    public string TellRate(ShopEquipmentItemRarityInfo info) => string.Create(ModuleStringUtils.Numbers, $"{100f * info.weight / rarityInfos.Sum(static other => other.weight):0.##}%");

    /// <summary>The price in the chest's own keys, or else in the other ones, even if there are not enough of these either.</summary>
    public (int Item, int Price, bool Enough, bool IsOwnKey) Price(bool multiple)
    {
        var (own, price) = multiple ? (itemOpenMultipleRef.itemId, priceOpenMultiple) : (itemOpenRef.itemId, priceOpen);
        if (ItemBridge.GetResourceAmountByItem(own) >= price) return (own, price, true, true);
        var (other, otherPrice) = multiple ? (itemOpenMultipleGemRef.itemId, priceOpenMultipleGem) : (itemOpenGemRef.itemId, priceOpenGem);
        return (other, otherPrice, ItemBridge.GetResourceAmountByItem(other) >= otherPrice, false);
    }
}
