using System.Numerics;

namespace Wickward.Engine;

/// <summary>The place where a ray or a cast shape hit a collider.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    public bool Hit => Collider != null;
    public SceneObject Object => Collider.Object;
}
