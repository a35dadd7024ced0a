using System.Numerics;

namespace Wickward.Engine;

/// <summary>Where a ray or a cast shape met something.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    public bool Hit => Collider != null;
    public SceneObject Object => Collider.Object;
}
