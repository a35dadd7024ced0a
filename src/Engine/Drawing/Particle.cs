using System.Numerics;

namespace Wickward.Engine;

/// <summary>A living particle, in units of the world, or of its object when it moves along.</summary>
public struct Particle
{
    public Vector2 Position, Velocity;
    /// <summary>Seconds lived, and seconds in all.</summary>
    public float Age, Life;
    public float Size, Turn, Spin;
    internal int Picture;
}
