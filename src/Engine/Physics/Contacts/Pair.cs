using System.Numerics;

namespace Wickward.Engine;

/// <summary>Two colliders in contact, the older one first.</summary>
struct Pair
{
    public Collider A, B;
    /// <summary>Moment of the contact within the step, 0 to 1; earlier ones are reported first.</summary>
    public float Time;
    public Vector2 Point;
    /// <summary>Direction from A to B.</summary>
    public Vector2 Normal;
    /// <summary>Velocity of A minus that of B before the contact was solved.</summary>
    public Vector2 Relative;
    /// <summary>Speed at which the two met.</summary>
    public readonly float Force => Vector2.Dot(Relative, Normal);
    /// <summary>The contact was never reported, as one of the two was gone before.</summary>
    public bool Missed;

    /// <summary>Key of the two colliders in either order; stays the same for as long as both stay in the world.</summary>
    public static ulong Key(Collider a, Collider b) =>
        a.Serial < b.Serial ? (ulong)a.Serial << 32 | b.Serial : (ulong)b.Serial << 32 | a.Serial;
}
