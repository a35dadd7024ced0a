using System.Numerics;

namespace Wickward.Engine;

/// <summary>A contact between solids as one side sees it. The object is reused for the next call: copy what you keep.</summary>
public sealed class Collision
{
    /// <summary>The collider of the component's own body.</summary>
    public Collider Own { get; internal set; } = null!;
    public Collider Other { get; internal set; } = null!;
    public Vector2 Point { get; internal set; }
    /// <summary>Direction away from the other collider.</summary>
    public Vector2 Normal { get; internal set; }
    /// <summary>Own velocity minus the other's before the contact was solved.</summary>
    public Vector2 RelativeVelocity { get; internal set; }
}
