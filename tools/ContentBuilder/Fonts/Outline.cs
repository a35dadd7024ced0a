using SkiaSharp;

namespace Wickward.ContentBuilder;

/// <summary>The outline of one letter as short straight lines, for measuring the distance of any point from it.</summary>
sealed class Outline
{
    const int Steps = 8;
    readonly List<(float X, float Y, float Dx, float Dy, float Share)> m_edge = [];
    readonly List<(float X, float Y, float X2, float Y2)> m_drawn = [];

    public SKRect Bounds { get; }

    public Outline(SKPath path)
    {
        Bounds = path.TightBounds;
        // The font draws an e or an accent as shapes that overlap: distances count from their common outline, or cracks show.
        using var united = path.Simplify() ?? throw new InvalidOperationException("an outline cannot be united");
        Flatten(united, (a, b) =>
        {
            var (dx, dy) = (b.X - a.X, b.Y - a.Y);
            m_edge.Add((a.X, a.Y, dx, dy, 1 / Math.Max(dx * dx + dy * dy, 1e-12f)));
        });
        Flatten(path, (a, b) => m_drawn.Add((a.X, a.Y, b.X, b.Y)));
    }

    static void Flatten(SKPath path, Action<SKPoint, SKPoint> line)
    {
        using var walk = path.CreateRawIterator();
        var p = new SKPoint[4];
        SKPoint start = default, pen = default;
        for (var verb = walk.Next(p); verb != SKPathVerb.Done; verb = walk.Next(p))
            switch (verb)
            {
                case SKPathVerb.Move: start = pen = p[0]; break;
                case SKPathVerb.Line: Line(p[1]); break;
                case SKPathVerb.Close: Line(start); break;
                case SKPathVerb.Quad: Curve(t => At(At(p[0], p[1], t), At(p[1], p[2], t), t)); break;
                case SKPathVerb.Cubic:
                    Curve(t => At(At(At(p[0], p[1], t), At(p[1], p[2], t), t), At(At(p[1], p[2], t), At(p[2], p[3], t), t), t));
                    break;
                default: throw new InvalidOperationException($"an outline with {verb}");
            }
        static SKPoint At(SKPoint a, SKPoint b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);
        void Line(SKPoint next)
        {
            line(pen, next);
            pen = next;
        }
        void Curve(Func<float, SKPoint> point)
        {
            for (var i = 1; i <= Steps; i++) Line(point(i / (float)Steps));
        }
    }

    /// <summary>Distance to the edge, positive inside.</summary>
    public float Distance(float x, float y)
    {
        var nearest = float.MaxValue;
        foreach (var (ax, ay, dx, dy, share) in m_edge)
        {
            var t = Math.Clamp(((x - ax) * dx + (y - ay) * dy) * share, 0, 1);
            var (ex, ey) = (ax + dx * t - x, ay + dy * t - y);
            nearest = Math.Min(nearest, ex * ex + ey * ey);
        }
        var turns = 0;
        foreach (var (ax, ay, bx, by) in m_drawn)
        {
            if (ay <= y == by <= y) continue;
            if (ax + (y - ay) / (by - ay) * (bx - ax) > x) turns += by > ay ? 1 : -1;
        }
        return turns != 0 ? MathF.Sqrt(nearest) : -MathF.Sqrt(nearest);
    }
}
