using System.Numerics;

namespace Wickward.Engine;

/// <summary>Two colliders in contact, the older one first.</summary>
struct Pair
{
    public Collider A, B;
    /// <summary>When in the step they met, 0 to 1: what is met first is reported first.</summary>
    public float Time;
    public Vector2 Point;
    /// <summary>From A to B.</summary>
    public Vector2 Normal;
    /// <summary>Velocity of A minus that of B before the contact was solved.</summary>
    public Vector2 Relative;
    /// <summary>How hard they met.</summary>
    public readonly float Force => Vector2.Dot(Relative, Normal);
    /// <summary>Never reported, as one of the two was gone before its turn came.</summary>
    public bool Missed;

    /// <summary>The same for as long as both stay in the world.</summary>
    public static ulong Key(Collider a, Collider b) =>
        a.Serial < b.Serial ? (ulong)a.Serial << 32 | b.Serial : (ulong)b.Serial << 32 | a.Serial;
}
