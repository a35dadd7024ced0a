namespace Wickward.Game;

/// <summary>Leaps and throws: curves through given places, and which place is next.</summary>
public static partial class ModuleUtils
{
    /// <summary>Points on each curve: a way of straight pieces as short as these looks bent.</summary>
    const int Pieces = 12;

    /// <summary>The first of equals.</summary>
    public static PointInfo GetNearestPos(List<PointInfo> points, Vector2 target) => Extreme(points, target, 1);
    public static PointInfo GetFurthestPos(List<PointInfo> points, Vector2 target) => Extreme(points, target, -1);

    static PointInfo Extreme(List<PointInfo> points, Vector2 target, int sign)
    {
        var best = points[0];
        foreach (var point in points)
            if (sign * Vector2.Distance(point.pos, target) < sign * Vector2.Distance(best.pos, target)) best = point;
        return best;
    }

    public static float CalculatePathsDistance(ReadOnlySpan<Vector2> points)
    {
        var sum = 0f;
        for (var i = 1; i < points.Length; i++) sum += Vector2.Distance(points[i - 1], points[i]);
        return sum;
    }

    /// <summary>The way from a place through all targets, one curve for each; to be flown in straight pieces.</summary>
    public static Vector2[] CalculateCubicBezierPaths(ReadOnlySpan<Vector2> targets, IReadOnlyList<CurveInfo> curves, Vector2 from)
    {
        var way = new Vector2[targets.Length * Pieces];
        for (var i = 0; i < targets.Length; i++)
        {
            var to = targets[i];
            var (first, second) = CalculateCubicBezierControlPoints(from, to, curves[i]);
            for (var piece = 1; piece <= Pieces; piece++)
            {
                var t = piece / (float)Pieces;
                var left = 1 - t;
                way[i * Pieces + piece - 1] = left * left * left * from + 3 * left * left * t * first + 3 * left * t * t * second + t * t * t * to;
            }
            from = to;
        }
        return way;
    }

    /// <summary>Towards the first a curve leaves its start, from the second it comes to its end.</summary>
    public static (Vector2 First, Vector2 Second) CalculateCubicBezierControlPoints(Vector2 from, Vector2 to, CurveInfo curve)
    {
        var way = to - from;
        // Described for one side, mirrored for the other.
        var side = from.X < to.X ? -1 : 1;
        return (from + Aim.Clockwise(way * curve.startPointLength, -side * curve.startPointDegree), to + Aim.Clockwise(-way * curve.endPointLength, -side * curve.endPointDegree));
    }
}
