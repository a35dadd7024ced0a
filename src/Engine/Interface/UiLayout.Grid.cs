using System.Numerics;

namespace Wickward.Engine;

/// <summary>Arranging grids: equal cells, filled from the left and from the top.</summary>
public sealed partial class UiLayout
{
    int ColumnsIn(float width) => m_columns > 0 ? m_columns : Math.Max((int)((width + m_spacing.X + 0.01f) / MathF.Max(m_cell.X + m_spacing.X, 1)), 1);

    void ArrangeGrid(UiRect own, List<UiRect> children, Vector2 corner, Vector2 room)
    {
        var columns = ColumnsIn(room.X);
        var rows = (children.Count + columns - 1) / columns;
        var used = Math.Min(columns, children.Count);
        var cell = m_cell;
        if (m_stretchWidth) cell.X = (room.X - m_spacing.X * (columns - 1)) / columns;
        if (m_stretchHeight) cell.Y = (room.Y - m_spacing.Y * (rows - 1)) / rows;
        var block = new Vector2(used, rows) * (cell + m_spacing) - m_spacing;
        corner.X += (room.X - block.X) * m_align.X;
        corner.Y -= (room.Y - block.Y) * (1 - m_align.Y);
        for (var i = 0; i < children.Count; i++)
        {
            var (row, column) = (i / columns, i % columns);
            var place = corner + new Vector2(column * (cell.X + m_spacing.X), -row * (cell.Y + m_spacing.Y) - cell.Y);
            children[i].ArrangeIn(own, place, cell);
        }
    }
}
