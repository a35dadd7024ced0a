namespace Wickward.Game;

/// <summary>What a popup about an item shows.</summary>
public readonly record struct PopupItemInfo(ItemInfo itemInfo, int quantity, int rarity, bool isClaimed);
