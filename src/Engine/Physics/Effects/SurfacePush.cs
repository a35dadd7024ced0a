using System.Numerics;

namespace Wickward.Engine;

/// <summary>A belt: carries what stands on it, whatever its friction; to the right with a speed above 0.</summary>
public sealed class SurfacePush : Component
{
    public float Speed { get; set; }

    internal override void Attach()
    {
        Physics.Belts++;
        for (var c = Object.FirstCollider; c != null; c = c.Next) c.Push = this;
    }

    internal override void Detach()
    {
        Physics.Belts--;
        for (var c = Object.FirstCollider; c != null; c = c.Next) c.Push = null;
    }

    internal Vector2 Along(Vector2 normal) => new(normal.Y * Speed, -normal.X * Speed);
}
