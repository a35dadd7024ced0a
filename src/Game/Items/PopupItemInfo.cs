namespace Wickward.Game;

/// <summary>The item that a popup tells about.</summary>
public readonly record struct PopupItemInfo(ItemInfo itemInfo, int quantity, int rarity, bool isClaimed);
