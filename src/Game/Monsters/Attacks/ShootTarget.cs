namespace Wickward.Game;

/// <summary>A place to throw at, and how high above it the way rises.</summary>
public readonly record struct ShootTarget(SceneObject target, float height);
