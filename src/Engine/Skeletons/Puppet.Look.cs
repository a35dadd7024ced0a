using System.Numerics;

namespace Wickward.Engine;

/// <summary>Drawing the figure, its bounds, and the areas that follow its parts.</summary>
public sealed partial class Puppet
{
    Color[]? m_colors;
    /// <summary>Box in art pixels that the figure hardly ever leaves; null when its clothes have changed.</summary>
    (Vector2 Min, Vector2 Max)? m_reach;

    public void SetPartColor(string part, Color color)
    {
        if (m_colors == null)
        {
            m_colors = new Color[Known.Parts.Length];
            Array.Fill(m_colors, Color.White);
        }
        m_colors[Part(part)] = color;
    }

    /// <summary>
    /// World corners of an area that follows a part ("hit", "blade", "beam"), counter-clockwise also when the figure is
    /// mirrored; false when there is none.
    /// </summary>
    public bool Area(string name, Span<Vector2> corners)
    {
        foreach (var area in m_figure.Outfit.Areas)
        {
            if (area.Name != name) continue;
            var place = PlaceOf(area.Part);
            Corners(area.Min, area.Max, place, corners);
            for (var i = 0; i < 4; i++) corners[i] = ToWorld(corners[i]);
            var (a, b) = (corners[1] - corners[0], corners[2] - corners[1]);
            if (a.X * b.Y - a.Y * b.X < 0) (corners[1], corners[3]) = (corners[3], corners[1]);
            return true;
        }
        return false;
    }

    static void Corners(Vector2 min, Vector2 max, in Matrix3x2 place, Span<Vector2> corners)
    {
        corners[0] = Vector2.Transform(min, place);
        corners[1] = Vector2.Transform(new(max.X, min.Y), place);
        corners[2] = Vector2.Transform(max, place);
        corners[3] = Vector2.Transform(new(min.X, max.Y), place);
    }

    internal void Draw(Canvas canvas, in Matrix3x2 matrix, Look look)
    {
        if (m_data == null || look.Tint.A <= 0) return;
        Pose();
        if (!m_resolved) PlaceOf(0);
        var outfit = m_figure.Outfit;
        // Parts overlap: they must not be seen through each other.
        var asOne = look.Tint.A < 1 && outfit.DrawOrder.Length > 1;
        if (asOne)
        {
            canvas.PushGroup(look.Tint.A);
            look.Tint = look.Tint.WithAlpha(1);
        }
        var tint = look.Tint;
        var toCanvas = new Matrix3x2(m_unit, 0, 0, -m_unit, 0, 0) * matrix;
        // Canvas pictures have y up and their own size, so only the part's turn and scale go in between.
        var flip = new Matrix3x2(1 / m_unit, 0, 0, -1 / m_unit, 0, 0);
        foreach (var part in outfit.DrawOrder)
        {
            var picture = outfit.Parts[part].Picture;
            if (picture == null) continue;
            if (m_colors != null)
            {
                look.Tint = tint * m_colors[part];
                if (look.Tint.A <= 0) continue;
            }
            canvas.Sprite(picture, flip * m_figure.Places[part] * toCanvas, look);
        }
        if (asOne) canvas.PopGroup();
    }

    /// <summary>Keeps the pictures of the current pose, from the back, for drawing them later. The list is emptied first.</summary>
    internal void Keep(List<(SpriteFrame Picture, Matrix3x2 Matrix)> into, in Matrix3x2 matrix)
    {
        into.Clear();
        if (m_data == null) return;
        Pose();
        if (!m_resolved) PlaceOf(0);
        var toCanvas = new Matrix3x2(m_unit, 0, 0, -m_unit, 0, 0) * matrix;
        var flip = new Matrix3x2(1 / m_unit, 0, 0, -1 / m_unit, 0, 0);
        foreach (var part in m_figure.Outfit.DrawOrder)
            if (m_figure.Outfit.Parts[part].Picture is { } picture) into.Add((picture, flip * m_figure.Places[part] * toCanvas));
    }

    /// <summary>World box for leaving out figures that the camera does not see: the figure's pose with room for all its clips.</summary>
    internal (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            if (m_data == null) return (Object.Position, Object.Position);
            var (min, max) = m_reach ??= Reach(m_data);
            Span<Vector2> corners = stackalloc Vector2[4];
            Corners(min, max, Matrix3x2.Identity, corners);
            (min, max) = (new(float.MaxValue), new(float.MinValue));
            foreach (var corner in corners)
            {
                var world = ToWorld(corner);
                (min, max) = (Vector2.Min(min, world), Vector2.Max(max, world));
            }
            return (min, max);
        }
    }

    (Vector2 Min, Vector2 Max) Reach(SkeletonData data)
    {
        var (min, max) = Standing();
        var room = new Vector2(32 + Math.Max(max.X - min.X, max.Y - min.Y) * .5f + data.Travel);
        return (min - room, max + room);
    }

    /// <summary>Box around the current pose, in units of the object with y up: for showing the figure as large as fits.</summary>
    public (Vector2 Min, Vector2 Max) RestBounds
    {
        get
        {
            if (m_data == null) return default;
            Pose();
            var (min, max) = Standing();
            return (new Vector2(min.X, -max.Y) * m_unit, new Vector2(max.X, -min.Y) * m_unit);
        }
    }

    (Vector2 Min, Vector2 Max) Standing()
    {
        PlaceOf(0);
        Vector2 min = default, max = default;
        Span<Vector2> corners = stackalloc Vector2[4];
        foreach (var part in m_figure.Outfit.DrawOrder)
        {
            if (m_figure.Outfit.Parts[part].Picture is not { } picture) continue;
            Corners(picture.Corner, picture.Corner + picture.Size, m_figure.Places[part], corners);
            foreach (var corner in corners) (min, max) = (Vector2.Min(min, corner), Vector2.Max(max, corner));
        }
        return (min, max);
    }
}
