namespace Wickward.Game;

/// <summary>Where a broken thing is to drop gold.</summary>
public readonly record struct BridgeLootBreakableInfo(Vector2 targetPosition);
