using System.Numerics;

namespace Wickward.Engine;

/// <summary>A convex shape in the world: corners counter-clockwise, a line of two corners, or one corner with a radius.</summary>
readonly ref struct Convex(ReadOnlySpan<Vector2> corners, float radius = 0)
{
    public readonly ReadOnlySpan<Vector2> Corners = corners;
    public readonly float Radius = radius;

    public bool IsRound => Corners.Length == 1;

    /// <summary>Smallest reach along a direction of length 1.</summary>
    public float Low(Vector2 along)
    {
        var low = Vector2.Dot(Corners[0], along);
        for (var i = 1; i < Corners.Length; i++) low = MathF.Min(low, Vector2.Dot(Corners[i], along));
        return low - Radius;
    }

    public float High(Vector2 along) => -Low(-along);

    public bool Contains(Vector2 point)
    {
        if (IsRound) return Vector2.DistanceSquared(point, Corners[0]) < Radius * Radius;
        if (Corners.Length == 2) return false;
        for (var i = 0; i < Corners.Length; i++)
        {
            var edge = Corners[i + 1 == Corners.Length ? 0 : i + 1] - Corners[i];
            var to = point - Corners[i];
            if (edge.X * to.Y - edge.Y * to.X < 0) return false;
        }
        return true;
    }

    /// <summary>The point of the shape that is nearest to this one; the point itself when it is inside.</summary>
    public Vector2 Closest(Vector2 point)
    {
        if (IsRound)
        {
            var away = point - Corners[0];
            var distance = away.Length();
            return distance <= Radius ? point : Corners[0] + away * (Radius / distance);
        }
        if (Contains(point)) return point;
        var best = Corners[0];
        var nearest = float.MaxValue;
        for (var i = 0; i < Corners.Length; i++)
        {
            var from = Corners[i];
            var edge = Corners[i + 1 == Corners.Length ? 0 : i + 1] - from;
            var share = Math.Clamp(Vector2.Dot(point - from, edge) / MathF.Max(edge.LengthSquared(), 1e-12f), 0, 1);
            var at = from + edge * share;
            var distance = Vector2.DistanceSquared(at, point);
            if (distance >= nearest) continue;
            nearest = distance;
            best = at;
        }
        return best;
    }
}
