namespace Wickward.Game;

/// <summary>Marks a platform with an outline of its own: it takes along what lies on it, and knows at which edge.</summary>
public sealed class SpriteShapeCatcher : PlatformCatcher
{
    /// <summary>Largest half triangle with which a point still counts as lying at an edge.</summary>
    const float Most = 500;

    Vector2[] m_poly = [];

    public void SetOutline(Vector2[] points) => m_poly = points;

    /// <summary>Edge of the outline at which a point lies; -1 for none.</summary>
    public int TempName(Vector2 C)
    {
        var (best, found) = (Most, -1);
        for (var i = 0; i < m_poly.Length; i++)
        {
            var (a, b) = (Object.ToWorld(m_poly[i]), Object.ToWorld(m_poly[(i + 1) % m_poly.Length]));
            var length = Vector2.Distance(a, b);
            if (Vector2.Distance(C, a) >= length || Vector2.Distance(C, b) >= length) continue;
            var (ab, ac) = (b - a, C - a);
            var area = MathF.Abs(ab.X * ac.Y - ab.Y * ac.X) / 2;
            if (area < best) (best, found) = (area, i);
        }
        return found;
    }
}
