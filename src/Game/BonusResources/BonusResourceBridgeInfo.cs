namespace Wickward.Game;

/// <summary>An offer as it stands now. It is "purchased" when nothing of it is left today.</summary>
public readonly record struct BonusResourceBridgeInfo(bool purchased, string name, int itemId, int quantity, BonusResourceType type, int claimCount, int additionalInfo, string notificationEmitterKey);
