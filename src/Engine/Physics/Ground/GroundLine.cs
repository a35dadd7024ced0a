using System.Numerics;

namespace Wickward.Engine;

/// <summary>A line along ground.</summary>
/// <param name="Before">Where the ground comes from, when another line continues it: what walks over the joint does not catch on it.</param>
/// <param name="After">Where it goes on.</param>
public sealed record GroundLine(Vector2[] Points, bool Closed = false, Vector2? Before = null, Vector2? After = null);
