namespace Wickward.Game;

/// <summary>What the night shop has on its shelves.</summary>
public sealed class ShopConfigObject : ConfigObject
{
    public List<ShopSpecialPackInfo> shopSpecialPackInfos = [];
    /// <summary>One for each chapter, in their order.</summary>
    public List<ShopChapterPackInfo> shopChapterPackInfos = [];
    public ShopEquipmentInfo shopEquipmentInfos = new();
    public List<ShopGemPackInfo> shopGemPackInfos = [];
}

public enum ShopSpecialPackType { DoubleGold, TripleGold, RemoveAds }

public sealed class ShopSpecialPackInfo
{
    public ShopSpecialPackType type;
    public List<RewardEntry> rewards = [];
}

public sealed class ShopChapterPackInfo
{
    public List<RewardEntry> rewards = [];
}

public sealed class ShopGemPackInfo
{
    /// <summary>The bonus comes with the first pack that is ever taken.</summary>
    public int gemAmount, firstPurchaseBonus;
}

public enum ShopEquipmentType { Normal, Premium }

public sealed class ShopEquipmentInfo
{
    public ShopEquipmentItemInfo normalChestInfo = new(), premiumChestInfo = new();
}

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

    /// <summary>The price that can be paid now, or the last one to ask for.</summary>
    public (int Item, int Price, bool Enough, bool IsOwnKey) Price(bool multiple)
    {
        var (own, price) = multiple ? (itemOpenMultipleRef.itemId, priceOpenMultiple) : (itemOpenRef.itemId, priceOpen);
        if (ItemBridge.GetResourceAmountByItem(own) >= price) return (own, price, true, true);
        var (other, otherPrice) = multiple ? (itemOpenMultipleGemRef.itemId, priceOpenMultipleGem) : (itemOpenGemRef.itemId, priceOpenGem);
        return (other, otherPrice, ItemBridge.GetResourceAmountByItem(other) >= otherPrice, false);
    }
}

public sealed class ShopEquipmentItemRarityInfo
{
    public int rarity, weight;
}
