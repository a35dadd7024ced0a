using System.Numerics;

namespace Wickward.Engine;

/// <summary>Arranging rows and columns. "Along" is the axis on which they run, 0 for x and 1 for y.</summary>
public sealed partial class UiLayout
{
    bool IsRow => m_kind == LayoutKind.Row;

    void ArrangeLine(UiRect own, List<UiRect> children, Vector2 corner, Vector2 room)
    {
        var along = IsRow ? 0 : 1;
        var gap = m_spacing[along];
        var sizes = Scratch<Vector2>.Take();
        var left = room[along] - gap * (children.Count - 1);
        foreach (var child in children)
        {
            var size = new Vector2(!IsRow && m_stretchWidth ? room.X : child.PreferredWidth, 0);
            size.Y = IsRow && m_stretchHeight ? room.Y : child.PreferredHeight(size.X);
            sizes.Add(size);
            left -= size[along];
        }
        left -= Share(children, sizes, left, along);

        var at = corner;
        if (IsRow) at.X += left * m_align.X;
        else at.Y -= left * (1 - m_align.Y);
        for (var i = 0; i < children.Count; i++)
        {
            var size = sizes[i];
            // Text that was made narrower in a row may need more lines.
            if (IsRow && !m_stretchHeight) size.Y = children[i].PreferredHeight(size.X);
            var place = IsRow
                ? new Vector2(at.X, at.Y - size.Y - (room.Y - size.Y) * (1 - m_align.Y))
                : new Vector2(at.X + (room.X - size.X) * m_align.X, at.Y - size.Y);
            children[i].ArrangeIn(own, place, size);
            if (IsRow) at.X += size.X + gap;
            else at.Y -= size.Y + gap;
        }
        Scratch<Vector2>.Give(sizes);
    }

    /// <summary>Gives room that is left to flexible children, or takes what is missing from those that can shrink. Returns the change.</summary>
    float Share(List<UiRect> children, List<Vector2> sizes, float left, int along)
    {
        var stretch = along == 0 ? m_stretchWidth : m_stretchHeight;
        var flexible = 0f;
        var spare = 0f;
        for (var i = 0; i < children.Count; i++)
        {
            flexible += children[i].Element?.Flexible[along] ?? 0;
            spare += Spare(i);
        }
        if (left > 0 && (flexible > 0 || stretch))
        {
            for (var i = 0; i < children.Count; i++)
                Grow(i, left * (flexible > 0 ? (children[i].Element?.Flexible[along] ?? 0) / flexible : 1f / children.Count));
            return left;
        }
        if (left < 0 && spare > 0)
        {
            var part = MathF.Min(-left / spare, 1);
            for (var i = 0; i < children.Count; i++)
                Grow(i, -part * Spare(i));
            return -part * spare;
        }
        return 0;

        // Texts can shrink or break; other things only where everything is stretched.
        float Spare(int i) => stretch || flexible > 0 || along == 0 && children[i].Text is { FitWidth: true }
            ? MathF.Max(sizes[i][along] - (children[i].Element?.Min[along] ?? 0), 0) : 0;

        void Grow(int i, float by)
        {
            var size = sizes[i];
            size[along] += by;
            sizes[i] = size;
        }
    }

    internal float PreferredWidth(UiRect own)
    {
        var children = Scratch<UiRect>.Take();
        Collect(own, children);
        float sum = 0, most = 0;
        foreach (var child in children)
        {
            var width = child.PreferredWidth;
            sum += width;
            most = MathF.Max(most, width);
        }
        var count = children.Count;
        Scratch<UiRect>.Give(children);
        var columns = Math.Min(m_columns > 0 ? m_columns : count, count);
        return PaddingSum.X + m_kind switch
        {
            LayoutKind.Row => sum + m_spacing.X * Math.Max(count - 1, 0),
            LayoutKind.Column => most,
            _ => columns * m_cell.X + Math.Max(columns - 1, 0) * m_spacing.X,
        };
    }

    internal float PreferredHeight(UiRect own, float width)
    {
        var children = Scratch<UiRect>.Take();
        Collect(own, children);
        var room = width - PaddingSum.X;
        float sum = 0, most = 0;
        if (m_kind != LayoutKind.Grid)
        {
            foreach (var child in children)
            {
                var height = child.PreferredHeight(!IsRow && m_stretchWidth ? room : child.PreferredWidth);
                sum += height;
                most = MathF.Max(most, height);
            }
        }
        var count = children.Count;
        Scratch<UiRect>.Give(children);
        var rows = count == 0 ? 0 : (count + ColumnsIn(room) - 1) / ColumnsIn(room);
        return PaddingSum.Y + m_kind switch
        {
            LayoutKind.Row => most,
            LayoutKind.Column => sum + m_spacing.Y * Math.Max(count - 1, 0),
            _ => rows * m_cell.Y + Math.Max(rows - 1, 0) * m_spacing.Y,
        };
    }
}
