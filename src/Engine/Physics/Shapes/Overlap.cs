using System.Numerics;

namespace Wickward.Engine;

/// <summary>Exact test whether two convex shapes share some area.</summary>
static class Overlap
{
    /// <summary>Depth below which shapes only touch and do not overlap, to allow for rounding.</summary>
    public const float Slop = 1e-4f;

    /// <param name="margin">Shapes that are this near count, too.</param>
    public static bool Test(in Convex a, in Convex b, float margin = 0)
    {
        if (a.IsRound && b.IsRound)
        {
            var reach = a.Radius + b.Radius + margin - Slop;
            return reach > 0 && Vector2.DistanceSquared(a.Corners[0], b.Corners[0]) < reach * reach;
        }
        if (a.IsRound) return Round(b, a, margin);
        if (b.IsRound) return Round(a, b, margin);
        return !Apart(a, b, margin) && !Apart(b, a, margin);
    }

    static bool Round(in Convex shape, in Convex round, float margin)
    {
        var centre = round.Corners[0];
        var reach = round.Radius + margin - Slop;
        var closest = shape.Closest(centre);
        return closest == centre ? shape.Corners.Length > 2 || reach > 0
            : reach > 0 && Vector2.DistanceSquared(closest, centre) < reach * reach;
    }

    /// <summary>Whether one of a's sides has the whole of b in front of it.</summary>
    static bool Apart(in Convex a, in Convex b, float margin)
    {
        for (var i = 0; i < a.Corners.Length; i++)
        {
            var edge = a.Corners[i + 1 == a.Corners.Length ? 0 : i + 1] - a.Corners[i];
            var normal = new Vector2(edge.Y, -edge.X) / edge.Length();
            if (b.Low(normal) - Vector2.Dot(a.Corners[i], normal) > margin - Slop) return true;
        }
        return false;
    }
}
