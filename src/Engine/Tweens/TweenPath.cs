using System.Numerics;

namespace Wickward.Engine;

/// <summary>A way through points. Places on it are found by their share of its length, so that movement along it has an even speed.</summary>
sealed class TweenPath
{
    const int Pieces = 12;
    readonly Vector2[] m_places;
    readonly float[] m_lengths;

    public TweenPath(Vector2 start, ReadOnlySpan<Vector2> points, bool smooth)
    {
        var pieces = smooth ? Pieces : 1;
        m_places = new Vector2[points.Length * pieces + 1];
        m_lengths = new float[m_places.Length];
        m_places[0] = start;
        for (var i = 1; i < m_places.Length; i++)
        {
            var leg = (i - 1) / pieces;
            var a = leg == 0 ? start : points[leg - 1];
            var b = points[leg];
            m_places[i] = smooth
                ? Curve(leg > 1 ? points[leg - 2] : leg == 1 ? start : a * 2 - b, a, b, leg + 1 < points.Length ? points[leg + 1] : b * 2 - a, ((i - 1) % pieces + 1f) / pieces)
                : b;
            m_lengths[i] = m_lengths[i - 1] + Vector2.Distance(m_places[i - 1], m_places[i]);
        }
    }

    public Vector2 At(float share)
    {
        var length = Math.Clamp(share, 0, 1) * m_lengths[^1];
        var next = 1;
        while (next < m_lengths.Length - 1 && m_lengths[next] < length) next++;
        if (next >= m_places.Length) return m_places[0];
        var span = m_lengths[next] - m_lengths[next - 1];
        return Vector2.Lerp(m_places[next - 1], m_places[next], span > 0 ? (length - m_lengths[next - 1]) / span : 1);
    }

    /// <summary>A place on the curve from b to c, which passes both in the direction between their neighbours.</summary>
    static Vector2 Curve(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
