namespace Wickward.Game;

/// <summary>A held or followed direction; it multiplies speeds and scales.</summary>
public enum MoveDirection { None = 0, Right = 1, Left = -1 }
