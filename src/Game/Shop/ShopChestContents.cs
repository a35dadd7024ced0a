namespace Wickward.Game;

/// <summary>What came out of a chest, in its order.</summary>
public sealed record ShopChestContents(ShopEquipmentType type, List<(int ItemId, int Rarity)> found);
