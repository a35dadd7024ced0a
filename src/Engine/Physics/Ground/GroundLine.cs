using System.Numerics;

namespace Wickward.Engine;

/// <summary>A line along ground.</summary>
/// <param name="Before">Corner before the first point, when another line leads up to it: so nothing catches on the joint.</param>
/// <param name="After">Corner after the last point, when another line goes on there.</param>
public sealed record GroundLine(Vector2[] Points, bool Closed = false, Vector2? Before = null, Vector2? After = null);
