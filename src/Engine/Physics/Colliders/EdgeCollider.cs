using System.Numerics;

namespace Wickward.Engine;

/// <summary>A line along ground: solid from both sides, hollow inside.</summary>
public sealed class EdgeCollider : ChainCollider
{
    Vector2[] m_points = [];
    bool m_closed;
    Vector2? m_before, m_after;
    GroundLine[]? m_lines;

    public Vector2[] Points { get => m_points; set { m_points = value; Redraw(); } }
    public bool Closed { get => m_closed; set { m_closed = value; Redraw(); } }
    /// <summary>The next corner of the ground that continues this line at its start.</summary>
    public Vector2? Before { get => m_before; set { m_before = value; Redraw(); } }
    /// <summary>The next corner of the ground that continues this line at its end.</summary>
    public Vector2? After { get => m_after; set { m_after = value; Redraw(); } }

    private protected override ReadOnlySpan<GroundLine> Lines =>
        m_lines ??= m_points.Length < 2 ? [] : [new GroundLine(m_points, m_closed, m_before, m_after)];

    void Redraw()
    {
        m_lines = null;
        LinesChanged();
    }

    private protected override Part[] Shape(Part[] before)
    {
        var parts = new Part[m_points.Length < 2 ? 0 : m_closed ? m_points.Length : m_points.Length - 1];
        for (var i = 0; i < parts.Length; i++)
        {
            parts[i] = new Part(this, 2);
            parts[i].Local[0] = m_points[i] + Offset;
            parts[i].Local[1] = m_points[(i + 1) % m_points.Length] + Offset;
        }
        return parts;
    }
}
