using System.Numerics;

namespace Wickward.Engine;

/// <summary>Pushes every body inside its trigger: wind. With <see cref="Outwards"/>, away from the middle: blasts and magnets.</summary>
public sealed class AreaForce : AreaEffect
{
    public Vector2 Force { get; set; }
    /// <summary>Force away from the object; below 0 towards it.</summary>
    public float Outwards { get; set; }
    /// <summary>Amount by which the force is randomly stronger or weaker in each step.</summary>
    public float Variation { get; set; }
    public float Drag { get; set; }

    private protected override void Act(Body body, Collider area)
    {
        var force = Force;
        var away = body.Position - Object.Position;
        if (Outwards != 0 && away != Vector2.Zero) force += Vector2.Normalize(away) * Outwards;
        if (Variation != 0 && force != Vector2.Zero) force += Vector2.Normalize(force) * Chance.Range(-Variation, Variation);
        body.AddForce(force);
        Slow(body, Drag);
    }
}
