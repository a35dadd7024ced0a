namespace Wickward.Game;

/// <summary>A contact or hit together with the object that reported it.</summary>
public sealed record CollisionData(SceneObject sender, object collision);
