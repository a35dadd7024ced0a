namespace Wickward.Game;

/// <summary>Tables of items and rarities, found by id.</summary>
public sealed class ItemModel(ItemConfigObject config)
{
    public readonly ItemConfigObject config = config;

    public bool HasItem(int itemId) => config.m_itemList.Exists(item => item.id == itemId);
    public ItemInfo GetItemInfo(int itemId) => config.m_itemList.Find(item => item.id == itemId) ?? throw new ArgumentException($"there is no item {itemId}");
    public ItemInfo? GetEquipmentItemInfo(int equipmentId) => config.m_itemList.Find(item => item.IsEquipment && item.ItemTypeId == equipmentId);
    public ItemInfo[] GetPool() => [.. config.m_itemList];
    public ItemInfo[] GetPool(ItemType type) => [.. config.m_itemList.FindAll(item => item.type == type)];
    public ItemRarityTypeBase? GetRarityInfo(int rarityId) => config.m_itemRarity.Find(rarity => rarity.id == rarityId);

    /// <summary>The highest rarity up to this one that can also be found, not only merged.</summary>
    public int GetNonMergeRarity(int rarityId) => config.m_itemRarity.FindLast(rarity => !rarity.mergeOnly && rarity.id <= rarityId)?.id ?? 0;
}
