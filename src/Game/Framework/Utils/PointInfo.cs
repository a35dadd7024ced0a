namespace Wickward.Game;

/// <summary>A place to leap to, and on which side of the room it lies: 1 = right, -1 = left.</summary>
public readonly record struct PointInfo(Vector2 pos, int dir = 0);
