namespace Wickward.Game;

/// <summary>Table of all items and all rarities.</summary>
public sealed class ItemConfigObject : ConfigObject
{
    public List<ItemRarityTypeBase> m_itemRarity = [];
    public List<ItemInfo> m_itemList = [];

    public int GetRarityIdFromName(string name) =>
        m_itemRarity.Find(rarity => rarity.name.Equals(name, StringComparison.OrdinalIgnoreCase))?.id ?? throw new ArgumentException($"no rarity is called '{name}'");
}
