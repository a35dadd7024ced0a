namespace Wickward.Game;

/// <summary>One of the two chests: what opens it, and what may be in it.</summary>
public sealed class ShopEquipmentItemInfo
{
    /// <summary>Each day.</summary>
    public int freeOpenAmount, adsOpenAmount;
    /// <summary>Its own key, and the other one that fits when there are not enough.</summary>
    public ItemReference itemOpenRef = new(), itemOpenGemRef = new(), itemOpenMultipleRef = new(), itemOpenMultipleGemRef = new();
    public int priceOpen, priceOpenGem, priceOpenMultiple, priceOpenMultipleGem;
    /// <summary>Every so many rolls this rarity is certain.</summary>
    public int milestoneRarity, milestoneChestCount;
    public List<ShopEquipmentItemRarityInfo> rarityInfos = [];

    /// <summary>How likely that rarity is, in percent.</summary>
    public string TellRate(ShopEquipmentItemRarityInfo info) => string.Create(ModuleStringUtils.Numbers, $"{100f * info.weight / rarityInfos.Sum(static other => other.weight):0.##}%");

    /// <summary>The price that can be paid now, or the last one to ask for.</summary>
    public (int Item, int Price, bool Enough, bool IsOwnKey) Price(bool multiple)
    {
        var (own, price) = multiple ? (itemOpenMultipleRef.itemId, priceOpenMultiple) : (itemOpenRef.itemId, priceOpen);
        if (ItemBridge.GetResourceAmountByItem(own) >= price) return (own, price, true, true);
        var (other, otherPrice) = multiple ? (itemOpenMultipleGemRef.itemId, priceOpenMultipleGem) : (itemOpenGemRef.itemId, priceOpenGem);
        return (other, otherPrice, ItemBridge.GetResourceAmountByItem(other) >= otherPrice, false);
    }
}
