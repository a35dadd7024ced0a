namespace Wickward.Game;

/// <summary>Tables of all items, which are resources or equipment, by the id of the item.</summary>
public static class ItemBridge
{
    static ItemModel m_model = new(new());

    public static void Init(ItemConfigObject config)
    {
        m_model = new(config);
        SceneNames.AddPopup(PopupType.ResourceInfo, static () => new PopupItemInfo(GetItemInfo(7), -1, 0, false));
        SceneNames.AddPopup(PopupType.EquipmentInfo, static () => new PopupItemInfo(GetItemInfo(1002), 1, 3, false));
    }

    /// <summary>True when there is an item with this id. All other methods take ids that exist.</summary>
    public static bool HasItem(int itemId) => m_model.HasItem(itemId);
    /// <summary>Data of an item. Fails for an id that does not exist.</summary>
    public static ItemInfo GetItemInfo(int itemId) => m_model.GetItemInfo(itemId);
    public static ItemInfo[] GetItemPool() => m_model.GetPool();
    public static ItemInfo[] GetResourcePool() => m_model.GetPool(ItemType.Resource);
    public static ItemInfo[] GetEquipmentPool() => m_model.GetPool(ItemType.Equipment);
    /// <summary>The item that stands for this piece of equipment.</summary>
    public static ItemInfo? GetEquipmentItemInfo(int equipmentId) => m_model.GetEquipmentItemInfo(equipmentId);

    /// <summary>Amount of the resource behind this item that the player owns.</summary>
    public static int GetResourceAmountByItem(int itemId)
    {
        var item = GetItemInfo(itemId);
        if (item.IsResource) return ResourceBridge.GetResource(item.resourceId);
        Log.Info($"item id {itemId} is not a resource");
        return 0;
    }

    public static ResourceTypeBase? GetResourceInfo(int resourceId) => ResourceBridge.GetResourceInfo(resourceId);
    /// <summary>Data of the resource that an item stands for; null for equipment.</summary>
    public static ResourceTypeBase? GetResourceInfoFromItem(int itemId) => GetItemInfo(itemId) is { IsResource: true } item ? GetResourceInfo(item.resourceId) : null;
    public static ItemRarityTypeBase? GetRarityInfo(int rarityId) => m_model.GetRarityInfo(rarityId);
    /// <summary>The highest rarity up to this one that can also be found, not only merged.</summary>
    public static int GetNonMergeRarity(int rarityId) => m_model.GetNonMergeRarity(rarityId);
}
