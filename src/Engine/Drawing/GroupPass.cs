namespace Wickward.Engine;

/// <summary>
/// A picture as large as the window on which groups are drawn side by side. Changing the target is slow, so all groups of a
/// frame share one; only groups inside groups need another.
/// </summary>
sealed class GroupPass : CommandList
{
    int m_x, m_y, m_rowHeight;

    /// <summary>How deeply the groups of this pass are nested; deeper ones are drawn earlier.</summary>
    public int Level { get; private set; }
    public int UsedHeight => m_y + m_rowHeight;

    public void Begin(int level)
    {
        Level = level;
        m_x = m_y = m_rowHeight = CommandCount = 0;
    }

    /// <summary>Finds room for a group, in rows from the top; false when there is none.</summary>
    public bool Place(ClipRect box, int width, int height, out int x, out int y)
    {
        if (m_x + box.Width > width) (m_x, m_y, m_rowHeight) = (0, m_y + m_rowHeight, 0);
        (x, y) = (m_x, m_y);
        if (m_y + box.Height > height) return false;
        m_x += box.Width;
        m_rowHeight = Math.Max(m_rowHeight, box.Height);
        return true;
    }
}
