namespace Wickward.Game;

/// <summary>An offer of petty cash as it stands now. "Purchased" means used up for today.</summary>
public readonly record struct BonusResourceBridgeInfo(bool purchased, string name, int itemId, int quantity, BonusResourceType type, int claimCount, int additionalInfo, string notificationEmitterKey);
