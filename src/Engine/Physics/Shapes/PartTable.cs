using System.Numerics;
using System.Runtime.Intrinsics;

namespace Wickward.Engine;

/// <summary>
/// The boxes around all parts in the world, in the order in which they entered it. Every query begins here.
/// </summary>
sealed class PartTable
{
    // PERF: plain arrays, eight boxes at a time. A floor has some hundred parts: that is faster than keeping a tree.
    const int Lanes = 8;

    float[] m_minX = [], m_minY = [], m_maxX = [], m_maxY = [];
    int[] m_layers = [], m_triggers = [];
    Part?[] m_parts = [];
    int m_count, m_gaps;

    /// <summary>Slots of the last <see cref="Find"/>.</summary>
    public int[] Found { get; private set; } = [];

    public Part this[int slot] => m_parts[slot]!;

    public void Add(Part part)
    {
        if (m_count == m_parts.Length) Grow();
        part.Slot = m_count++;
        m_parts[part.Slot] = part;
        Update(part);
    }

    public void Remove(Part part)
    {
        if (part.Slot < 0) return;
        Hide(part.Slot);
        m_parts[part.Slot] = null;
        part.Slot = -1;
        m_gaps++;
    }

    public void Update(Part part)
    {
        var slot = part.Slot;
        if (part.Vanished)
        {
            Hide(slot);
            return;
        }
        (m_minX[slot], m_minY[slot]) = (part.Min.X, part.Min.Y);
        (m_maxX[slot], m_maxY[slot]) = (part.Max.X, part.Max.Y);
        m_layers[slot] = 1 << part.Owner.Layer;
        m_triggers[slot] = part.Owner.IsTrigger ? m_layers[slot] : 0;
    }

    /// <summary>Writes the slots of all parts on these layers whose boxes touch this one to <see cref="Found"/>, in order.</summary>
    public int Find(Vector2 min, Vector2 max, int layers, bool onlyTriggers = false)
    {
        var of = onlyTriggers ? m_triggers : m_layers;
        var (x0, y0) = (Vector256.Create(min.X), Vector256.Create(min.Y));
        var (x1, y1) = (Vector256.Create(max.X), Vector256.Create(max.Y));
        var mask = Vector256.Create(layers);
        var found = 0;
        for (var at = 0; at < m_count; at += Lanes)
        {
            var hit = Vector256.LessThanOrEqual(Vector256.Create(m_minX, at), x1)
                & Vector256.GreaterThanOrEqual(Vector256.Create(m_maxX, at), x0)
                & Vector256.LessThanOrEqual(Vector256.Create(m_minY, at), y1)
                & Vector256.GreaterThanOrEqual(Vector256.Create(m_maxY, at), y0);
            var bits = Vector256.AndNot(hit.AsInt32(), Vector256.Equals(Vector256.Create(of, at) & mask, Vector256<int>.Zero)).ExtractMostSignificantBits();
            for (; bits != 0; bits &= bits - 1) Found[found++] = at + BitOperations.TrailingZeroCount(bits);
        }
        return found;
    }

    /// <summary>Closes the gaps of parts that left. Only to be called between steps, as slots change.</summary>
    public void Tidy()
    {
        if (m_gaps < 32) return;
        var to = 0;
        for (var from = 0; from < m_count; from++)
        {
            if (m_parts[from] is not { } part) continue;
            part.Slot = to;
            m_parts[to] = part;
            (m_minX[to], m_minY[to], m_maxX[to], m_maxY[to]) = (m_minX[from], m_minY[from], m_maxX[from], m_maxY[from]);
            (m_layers[to], m_triggers[to]) = (m_layers[from], m_triggers[from]);
            to++;
        }
        for (var i = to; i < m_count; i++)
        {
            Hide(i);
            m_parts[i] = null;
        }
        m_count = to;
        m_gaps = 0;
    }

    void Hide(int slot)
    {
        m_minX[slot] = float.PositiveInfinity;
        m_maxX[slot] = float.NegativeInfinity;
        m_layers[slot] = m_triggers[slot] = 0;
    }

    void Grow()
    {
        var size = Math.Max(m_count * 2, 256);
        Array.Resize(ref m_minX, size);
        Array.Resize(ref m_minY, size);
        Array.Resize(ref m_maxX, size);
        Array.Resize(ref m_maxY, size);
        Array.Resize(ref m_layers, size);
        Array.Resize(ref m_triggers, size);
        Array.Resize(ref m_parts, size);
        Found = new int[size];
        for (var i = m_count; i < size; i++) Hide(i);
    }
}
