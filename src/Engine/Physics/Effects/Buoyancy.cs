using System.Numerics;

namespace Wickward.Engine;

/// <summary>Water: lifts bodies that are under its surface until they float.</summary>
public sealed class Buoyancy : AreaEffect
{
    /// <summary>Height of the surface on the object.</summary>
    public float SurfaceLevel { get; set; }
    /// <summary>Density compared with that of the bodies: at 1 they hover under the surface, at 2 they float half out of it.</summary>
    public float Density { get; set; } = 2;
    public float Drag { get; set; } = 1;

    private protected override void Act(Body body, Collider area)
    {
        var (bottom, top) = body.Height;
        var surface = Object.ToWorld(new Vector2(0, SurfaceLevel)).Y;
        var share = Math.Clamp((surface - bottom) / MathF.Max(top - bottom, 0.01f), 0, 1);
        if (share == 0) return;
        body.AddForce(new Vector2(0, Physics.Gravity * body.GravityScale * body.Mass * Density * share));
        Slow(body, Drag * share);
    }
}
