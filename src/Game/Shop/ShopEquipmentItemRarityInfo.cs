namespace Wickward.Game;

/// <summary>Chance of a rarity in a chest.</summary>
public sealed class ShopEquipmentItemRarityInfo
{
    public int rarity, weight;
}
