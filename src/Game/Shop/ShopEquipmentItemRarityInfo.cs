namespace Wickward.Game;

public sealed class ShopEquipmentItemRarityInfo
{
    public int rarity, weight;
}
