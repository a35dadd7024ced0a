namespace Wickward.Game;

/// <summary>A place to leap to, and its side of the room: 1 for right, -1 for left.</summary>
public readonly record struct PointInfo(Vector2 pos, int dir = 0);
