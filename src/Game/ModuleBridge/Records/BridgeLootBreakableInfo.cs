namespace Wickward.Game;

public readonly record struct BridgeLootBreakableInfo(Vector2 targetPosition);
