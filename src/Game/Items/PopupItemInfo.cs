namespace Wickward.Game;

/// <summary>Content of a popup about an item.</summary>
public readonly record struct PopupItemInfo(ItemInfo itemInfo, int quantity, int rarity, bool isClaimed);
