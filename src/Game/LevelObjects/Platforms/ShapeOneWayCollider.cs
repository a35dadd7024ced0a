namespace Wickward.Game;

/// <summary>Makes the top of a round thing hold; the hero jumps up through it from below.</summary>
public sealed class ShapeOneWayCollider : Component
{
    const float Steepest = 20;

    protected override void Awake()
    {
        foreach (var path in GetPaths(Object.Need<ShapeCircle>().Points)) Object.Add<EdgeCollider>().Points = [.. path];
    }

    /// <summary>Stretches of an outline that face up and are nearly level. The outline goes clockwise.</summary>
    public static List<List<Vector2>> GetPaths(Vector2[] spline)
    {
        var (paths, isOpen) = (new List<List<Vector2>>(), false);
        for (var i = 0; i < spline.Length; i++)
        {
            var (from, to) = (spline[i], spline[(i + 1) % spline.Length]);
            var isTop = to.X > from.X && MathF.Abs(to.Y - from.Y) < (to.X - from.X) * MathF.Tan(float.DegreesToRadians(Steepest));
            if (isTop && !isOpen) paths.Add([from]);
            if (isTop) paths[^1].Add(to);
            isOpen = isTop;
        }
        return paths;
    }
}
