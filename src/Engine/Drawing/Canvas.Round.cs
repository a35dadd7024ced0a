using System.Numerics;

namespace Wickward.Engine;

/// <summary>Rings, and the wipes between two screens.</summary>
public sealed partial class Canvas
{
    const int Corners = 72;

    /// <summary>A ring whose colour runs from its inner to its outer edge; an inner radius of 0 makes a disc.</summary>
    public void Ring(Vector2 centre, float inner, float outer, Color from, Color to, in Matrix3x2 matrix)
    {
        if (m_hidden > 0 || outer <= inner) return;
        var m = matrix * m_view;
        var (near, far) = (new VertexLook(from, Grey), new VertexLook(to, Grey));
        var before = new Vector2(1, 0);
        for (var i = 1; i <= Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
            var next = new Vector2(cos, sin);
            var at = m_list.Take(4, 0, Solids);
            at[0] = new() { Place = Vector2.Transform(centre + before * inner, m), Uv = Vertex.Solid, Look = near };
            at[1] = new() { Place = Vector2.Transform(centre + before * outer, m), Uv = Vertex.Solid, Look = far };
            at[2] = new() { Place = Vector2.Transform(centre + next * outer, m), Uv = Vertex.Solid, Look = far };
            at[3] = new() { Place = Vector2.Transform(centre + next * inner, m), Uv = Vertex.Solid, Look = near };
            before = next;
        }
    }

    /// <summary>Colour that closes over a rectangle; <paramref name="cover"/> runs from 0 (open) to 1 (all covered).</summary>
    public void Wipe(WipeKind kind, float cover, Vector2 min, Vector2 max, in Matrix3x2 matrix, Color color, Vector2? centre = null)
    {
        if (cover <= 0) return;
        if (cover >= 1 || kind == WipeKind.Fade)
        {
            Rect(min, max, matrix, color.WithAlpha(color.A * Math.Min(cover, 1)));
            return;
        }
        var light = Palette.Get("rim");
        var size = max - min;
        var thin = Math.Min(size.X, size.Y) / 1080;
        if (kind == WipeKind.Circle)
        {
            var middle = centre ?? (min + max) / 2;
            var far = (Vector2.Max(max - middle, middle - min)).Length();
            var radius = far * (1 - cover);
            PushClip(min, max, matrix);
            Ring(middle, Math.Max(radius - 90 * thin, 0), radius, color.WithAlpha(0), color.WithAlpha(color.A * 0.6f), matrix);
            Ring(middle, radius, far * 1.1f, color, color, matrix);
            // Both sides of the rim fade, so that the round shows no steps.
            Ring(middle, radius - 2 * thin, radius + thin, light.WithAlpha(0), light, matrix);
            Ring(middle, radius + thin, radius + 4 * thin, light, light.WithAlpha(0), matrix);
            PopClip();
            return;
        }
        // Three slanted fronts run ahead of each other, the last one with a thin light on its edge.
        var way = Vector2.Normalize(new Vector2(-1.6f, -1) * (kind == WipeKind.TopRightToBottomLeft ? 1 : -1));
        var start = Vector2.Dot(way.X < 0 ? max : min, way);
        var length = MathF.Abs(way.X) * size.X + MathF.Abs(way.Y) * size.Y;
        var lead = 240 * thin;
        var front = start + cover * (length + lead);
        Behind(min, max, way, front, matrix, color.WithAlpha(color.A * 0.35f));
        Behind(min, max, way, front - lead / 2, matrix, color.WithAlpha(color.A * 0.6f));
        Behind(min, max, way, front - lead, matrix, color);
        var along = new Vector2(-way.Y, way.X) * size.Length() * 2;
        PushClip(min, max, matrix);
        Line([way * (front - lead) - along, way * (front - lead) + along], 4 * thin, matrix, light, light);
        PopClip();
    }

    /// <summary>The part of a rectangle that a front has passed.</summary>
    void Behind(Vector2 min, Vector2 max, Vector2 way, float front, in Matrix3x2 matrix, Color color)
    {
        Span<Vector2> corners = [min, new(max.X, min.Y), max, new(min.X, max.Y)];
        Span<Vector2> kept = stackalloc Vector2[6];
        var count = 0;
        for (var i = 0; i < 4; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % 4]);
            var (da, db) = (front - Vector2.Dot(a, way), front - Vector2.Dot(b, way));
            if (da >= 0) kept[count++] = a;
            if (da >= 0 != db >= 0) kept[count++] = a + (b - a) * (da / (da - db));
        }
        for (var i = 2; i < count; i++) Triangles([kept[0], kept[i - 1], kept[i]], [color], matrix);
    }
}
