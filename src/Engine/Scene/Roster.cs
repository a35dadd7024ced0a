using System.Runtime.CompilerServices;

namespace Wickward.Engine;

/// <summary>Places of a component in the rosters, so that it can leave without a search.</summary>
[InlineArray(Length)]
struct RosterPlaces
{
    public const int Length = 5;
    int m_first;
}

/// <summary>
/// Enabled components in the order in which they were enabled. Components may join and leave during a walk over the roster:
/// one that leaves is not called any more, one that joins waits for the next walk.
/// </summary>
sealed class Roster<T>(int place) where T : Component
{
    T?[] m_items = new T?[64];
    int m_count, m_gaps, m_walks;

    public void Add(T item)
    {
        if (m_count == m_items.Length)
        {
            // Without a window nothing walks the renderers, so gaps must be closed here.
            if (m_gaps > 0 && m_walks == 0) Close();
            if (m_count > m_items.Length / 2) Array.Resize(ref m_items, m_items.Length * 2);
        }
        m_items[m_count++] = item;
        item.Places[place] = m_count;
    }

    public void Remove(T item)
    {
        ref var at = ref item.Places[place];
        if (at == 0) return;
        m_items[at - 1] = null;
        at = 0;
        m_gaps++;
    }

    /// <summary>Begins a walk and gives the number of places; skip those that are null, then call <see cref="End"/>.</summary>
    public int Begin()
    {
        if (m_walks++ == 0 && m_gaps > 0) Close();
        return m_count;
    }

    public void End() => m_walks--;

    public T? this[int index] => m_items[index];

    /// <summary>All components, for readers that neither add nor remove meanwhile.</summary>
    public ReadOnlySpan<T> All
    {
        get
        {
            if (m_gaps > 0) Close();
            return m_items.AsSpan(0, m_count)!;
        }
    }

    public void Clear()
    {
        for (var i = 0; i < m_count; i++)
            if (m_items[i] is { } item) item.Places[place] = 0;
        Array.Clear(m_items);
        m_count = m_gaps = m_walks = 0;
    }

    void Close()
    {
        var to = 0;
        for (var i = 0; i < m_count; i++)
        {
            if (m_items[i] is not { } item) continue;
            if (to != i)
            {
                m_items[to] = item;
                item.Places[place] = to + 1;
            }
            to++;
        }
        Array.Clear(m_items, to, m_count - to);
        m_count = to;
        m_gaps = 0;
    }
}
