namespace Wickward.Game;

/// <summary>A piece of the ground that slides away: what it opens is a way at one time and none at another.</summary>
public sealed class ObjectMoveableGround : ObjectElevatorPath;
