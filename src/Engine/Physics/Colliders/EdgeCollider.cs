using System.Numerics;

namespace Wickward.Engine;

/// <summary>A line along ground: solid from both sides, hollow inside.</summary>
public sealed class EdgeCollider : ChainCollider
{
    Vector2[] _points = [];
    bool _closed;
    Vector2? _before, _after;
    GroundLine[]? _lines;

    public Vector2[] Points { get => _points; set { _points = value; Redraw(); } }
    public bool Closed { get => _closed; set { _closed = value; Redraw(); } }
    /// <summary>The next corner of the ground that continues this line at its start.</summary>
    public Vector2? Before { get => _before; set { _before = value; Redraw(); } }
    /// <summary>The same at its end.</summary>
    public Vector2? After { get => _after; set { _after = value; Redraw(); } }

    private protected override ReadOnlySpan<GroundLine> Lines =>
        _lines ??= _points.Length < 2 ? [] : [new GroundLine(_points, _closed, _before, _after)];

    void Redraw()
    {
        _lines = null;
        LinesChanged();
    }

    private protected override Part[] Shape(Part[] before)
    {
        var parts = new Part[_points.Length < 2 ? 0 : _closed ? _points.Length : _points.Length - 1];
        for (var i = 0; i < parts.Length; i++)
        {
            parts[i] = new Part(this, 2);
            parts[i].Local[0] = _points[i] + Offset;
            parts[i].Local[1] = _points[(i + 1) % _points.Length] + Offset;
        }
        return parts;
    }
}
