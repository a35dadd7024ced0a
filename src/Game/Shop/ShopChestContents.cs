namespace Wickward.Game;

/// <summary>Pieces from one or more chests, in the order in which they were drawn.</summary>
public sealed record ShopChestContents(ShopEquipmentType type, List<(int ItemId, int Rarity)> found);
