namespace Wickward.Game;

public readonly record struct BridgeLootChestInfo(int chestType, Vector2 targetPosition);
