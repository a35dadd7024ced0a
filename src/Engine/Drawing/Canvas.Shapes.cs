using System.Numerics;

namespace Wickward.Engine;

/// <summary>Shapes in plain colours: rectangles, triangles and lines.</summary>
public sealed partial class Canvas
{
    DrawProgram Solids => Grey > 0 ? DrawProgram.Sprite : DrawProgram.Plain;

    static readonly Vector4 s_solid = new(Vertex.Solid, Vertex.Solid.X, Vertex.Solid.Y);

    public void Rect(Vector2 min, Vector2 max, in Matrix3x2 matrix, Color color)
    {
        if (m_hidden > 0 || color.A <= 0) return;
        PutRect(m_list.Take(4, 0, Solids), min, max, matrix * m_view, s_solid, new VertexLook(color, Grey));
    }

    /// <summary>Triangles of three corners each, with one colour for every corner or one for all.</summary>
    public void Triangles(ReadOnlySpan<Vector2> corners, ReadOnlySpan<Color> colors, in Matrix3x2 matrix)
    {
        if (m_hidden > 0) return;
        var m = matrix * m_view;
        for (var i = 0; i + 2 < corners.Length; i += 3)
        {
            var at = m_list.Take(4, 0, Solids);
            for (var j = 0; j < 3; j++)
            {
                at[j] = new()
                {
                    Place = Vector2.Transform(corners[i + j], m),
                    Uv = Vertex.Solid,
                    Look = new VertexLook(colors[colors.Length == 1 ? 0 : i + j], Grey),
                };
            }
            at[3] = at[2];
        }
    }

    /// <summary>A band along points, for trails and ropes. Width and colour run from the first to the last point.</summary>
    public void Line(ReadOnlySpan<Vector2> points, float width, in Matrix3x2 matrix, Color from, Color to, float endWidth = -1)
    {
        if (m_hidden > 0 || points.Length < 2) return;
        if (endWidth < 0) endWidth = width;
        var m = matrix * m_view;
        var scale = MathF.Sqrt(MathF.Abs(m.GetDeterminant()));
        var here = Vector2.Transform(points[0], m);
        var next = Vector2.Transform(points[1], m);
        var before = Vector2.Zero;
        Span<Vertex> last = stackalloc Vertex[4];
        Span<Vertex> row = stackalloc Vertex[4];
        for (var i = 0; i < points.Length; i++)
        {
            var after = i + 1 < points.Length ? Direction(next - here) : before;
            if (after == Vector2.Zero) after = before;
            if (before == Vector2.Zero) before = after;
            var t = i / (points.Length - 1f);
            Cut(row, here, before, after, (width + (endWidth - width) * t) * scale, Color.Lerp(from, to, t));
            if (i > 0)
            {
                for (var strip = 0; strip < 3; strip++)
                {
                    var at = m_list.Take(4, 0, Solids);
                    (at[0], at[1], at[2], at[3]) = (last[strip], row[strip], row[strip + 1], last[strip + 1]);
                }
            }
            row.CopyTo(last);
            before = after;
            here = next;
            if (i + 2 < points.Length) next = Vector2.Transform(points[i + 2], m);
        }
    }

    /// <summary>Puts four corners across the band: both edges fade over one pixel, so no line shows steps.</summary>
    void Cut(Span<Vertex> row, Vector2 at, Vector2 before, Vector2 after, float width, Color color)
    {
        var across = new Vector2(-(before + after).Y, (before + after).X);
        var length = across.Length();
        across = length < 0.01f ? new Vector2(-after.Y, after.X) : across / length;
        // Without a limit, sharp bends would get a long spike.
        var bend = Math.Max(MathF.Abs(Vector2.Dot(across, new(-after.Y, after.X))), 0.4f);
        if (width < 1) { color = color.WithAlpha(color.A * Math.Max(width, 0)); width = 1; }
        var inner = across * ((width - 1) / 2 / bend);
        var outer = across * ((width + 1) / 2 / bend);
        var full = new VertexLook(color, Grey);
        var none = full with { Tint = 0 };
        row[0] = new() { Place = at - outer, Uv = Vertex.Solid, Look = none };
        row[1] = new() { Place = at - inner, Uv = Vertex.Solid, Look = full };
        row[2] = new() { Place = at + inner, Uv = Vertex.Solid, Look = full };
        row[3] = new() { Place = at + outer, Uv = Vertex.Solid, Look = none };
    }

    static Vector2 Direction(Vector2 v)
    {
        var length = v.Length();
        return length < 0.001f ? Vector2.Zero : v / length;
    }
}
