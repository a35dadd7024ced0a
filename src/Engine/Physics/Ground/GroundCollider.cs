using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// The ground of a floor: one outline without joints for walking on it, and a solid inside for queries. Rays that
/// start inside leave it without a hit.
/// </summary>
public sealed class GroundCollider : ChainCollider
{
    GroundMap? m_map;
    int m_kind;
    GroundLine[] m_lines = [];

    private protected override ReadOnlySpan<GroundLine> Lines => m_lines;

    /// <summary>Builds the ground from the tiles of one kind. The lower left corner of the map lies on the object.</summary>
    public void Build(GroundMap map, int kind = 0)
    {
        (m_map, m_kind) = (map, kind);
        m_lines = GroundOutline.Of(map, kind).ToArray();
        LinesChanged();
    }

    private protected override Part[] Shape(Part[] before)
    {
        if (m_map == null) return [];
        var parts = new List<Part>();
        foreach (var line in m_lines)
        {
            var points = line.Points;
            for (var i = line.Closed ? 0 : 1; i < points.Length; i++)
                Add(parts, PartUse.Surface | PartUse.Front, points[(i + points.Length - 1) % points.Length], points[i]);
        }
        Fill(m_map, parts);
        return parts.ToArray();
    }

    /// <summary>Adds the inside of the ground as few large boxes.</summary>
    void Fill(GroundMap map, List<Part> parts)
    {
        var done = new bool[map.Width, map.Height];
        for (var y = 0; y < map.Height; y++)
        {
            for (var x = 0; x < map.Width; x++)
            {
                if (done[x, y] || map.KindAt(x, y) != m_kind) continue;
                if (map[x, y] != GroundTile.Full)
                {
                    Add(parts, PartUse.Area, new(x, y), new(x + 1, y), new(map[x, y] == GroundTile.Rising ? x + 1 : x, y + 1));
                    continue;
                }
                var right = x + 1;
                while (IsOpen(right, y)) right++;
                var top = y + 1;
                while (Enumerable.Range(x, right - x).All(i => IsOpen(i, top))) top++;
                for (var i = x; i < right; i++)
                    for (var j = y; j < top; j++) done[i, j] = true;
                Add(parts, PartUse.Area, new(x, y), new(right, y), new(right, top), new(x, top));
            }
        }

        bool IsOpen(int x, int y) => map.KindAt(x, y) == m_kind && map[x, y] == GroundTile.Full && !done[x, y];
    }

    void Add(List<Part> parts, PartUse use, params ReadOnlySpan<Vector2> corners)
    {
        var part = new Part(this, corners.Length, use);
        for (var i = 0; i < corners.Length; i++) part.Local[i] = corners[i] + Offset;
        parts.Add(part);
    }
}
