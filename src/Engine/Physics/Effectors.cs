using System.Numerics;

namespace Wickward.Engine;

/// <summary>Solid only for what comes from above (along the object's up direction), within an arc.</summary>
public sealed class OneWay : Component
{
    public float Arc { get; set; } = 180;
    public Vector2 Up { get; set; } = Vector2.UnitY;
}

/// <summary>A hinge between this body and another, or the world.</summary>
public sealed class Hinge : Component
{
    public Body? Connected { get; set; }
    public Vector2 Anchor { get; set; }
    public bool UseLimits { get; set; }
    public float Lower { get; set; }
    public float Upper { get; set; }
}

/// <summary>Moves what stands on it: belts.</summary>
public sealed class SurfacePush : Component
{
    public float Speed { get; set; }
    public float Force { get; set; } = 0.1f;
}

/// <summary>Carries what is under its surface.</summary>
public sealed class Buoyancy : Component
{
    public float SurfaceLevel { get; set; }
    public float Density { get; set; } = 1;
    public float Drag { get; set; } = 1;
    public LayerMask Layers { get; set; } = -1;
}

/// <summary>Pushes every body inside its trigger: wind.</summary>
public sealed class AreaForce : Component
{
    public Vector2 Force { get; set; }
    public float Variation { get; set; }
    public float Drag { get; set; }
    public LayerMask Layers { get; set; } = -1;
}
