namespace Wickward.Engine;

/// <summary>Renderers and groups that are drawn beside each other, sorted by order, then by their place in the tree.</summary>
sealed class DrawOrder
{
    long[] m_keys = new long[32];
    Component[] m_items = new Component[32];
    int m_count;

    public bool IsEmpty => m_count == 0;

    public void Add(Component item, int order, int treeIndex)
    {
        if (m_count == m_items.Length)
        {
            Array.Resize(ref m_keys, m_count * 2);
            Array.Resize(ref m_items, m_count * 2);
        }
        // The last bits keep several renderers of one object in their own order.
        m_keys[m_count] = ((long)order << 40) + ((long)treeIndex << 16) + (m_count & 0xFFFF);
        m_items[m_count++] = item;
    }

    public void Clear()
    {
        Array.Clear(m_items, 0, m_count);
        m_count = 0;
    }

    /// <summary>Everything added, in the order of drawing; valid until <see cref="Clear"/>.</summary>
    public ReadOnlySpan<Component> Sorted()
    {
        Array.Sort(m_keys, m_items, 0, m_count);
        return m_items.AsSpan(0, m_count);
    }
}
