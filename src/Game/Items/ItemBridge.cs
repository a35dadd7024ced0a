namespace Wickward.Game;

/// <summary>The door to everything that can be owned: resources and equipment, by the id of the item.</summary>
public static class ItemBridge
{
    static ItemModel m_model = new(new());

    public static void Init(ItemConfigObject config)
    {
        m_model = new(config);
        SceneNames.AddPopup(PopupType.ResourceInfo, static () => new PopupItemInfo(GetItemInfo(7), -1, 0, false));
        SceneNames.AddPopup(PopupType.EquipmentInfo, static () => new PopupItemInfo(GetItemInfo(1002), 1, 3, false));
    }

    /// <summary>For ids that somebody typed or that came from afar.</summary>
    public static bool HasItem(int itemId) => m_model.HasItem(itemId);
    public static ItemInfo GetItemInfo(int itemId) => m_model.GetItemInfo(itemId);
    public static ItemInfo[] GetItemPool() => m_model.GetPool();
    public static ItemInfo[] GetResourcePool() => m_model.GetPool(ItemType.Resource);
    public static ItemInfo[] GetEquipmentPool() => m_model.GetPool(ItemType.Equipment);
    public static ItemInfo? GetEquipmentItemInfo(int equipmentId) => m_model.GetEquipmentItemInfo(equipmentId);

    public static int GetResourceAmountByItem(int itemId)
    {
        var item = GetItemInfo(itemId);
        if (item.IsResource) return ResourceBridge.GetResource(item.resourceId);
        Log.Info($"item id {itemId} is not a resource");
        return 0;
    }

    public static ResourceTypeBase? GetResourceInfo(int resourceId) => ResourceBridge.GetResourceInfo(resourceId);
    public static ResourceTypeBase? GetResourceInfoFromItem(int itemId) => GetItemInfo(itemId) is { IsResource: true } item ? GetResourceInfo(item.resourceId) : null;
    public static ItemRarityTypeBase? GetRarityInfo(int rarityId) => m_model.GetRarityInfo(rarityId);
    public static int GetNonMergeRarity(int rarityId) => m_model.GetNonMergeRarity(rarityId);
}
