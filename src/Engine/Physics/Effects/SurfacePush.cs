using System.Numerics;

namespace Wickward.Engine;

/// <summary>Moves what stands on it: belts. To the right above 0, whatever friction says.</summary>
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
