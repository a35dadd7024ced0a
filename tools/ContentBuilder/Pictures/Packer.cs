namespace Wickward.ContentBuilder;

/// <summary>Places rectangles tightly on a page: keeps a list of the largest free rectangles and takes the one that fits best.</summary>
sealed class Packer(int width, int height)
{
    readonly List<(int X, int Y, int W, int H)> m_free = [(0, 0, width, height)];

    public int Bottom { get; private set; }

    public bool Place(int w, int h, out int x, out int y)
    {
        var best = (X: 0, Y: 0, Low: int.MaxValue, Side: int.MaxValue);
        foreach (var free in m_free)
        {
            if (free.W < w || free.H < h) continue;
            // Low places first, so that the page can end early; then the tighter one.
            int low = free.Y + h, side = Math.Min(free.W - w, free.H - h);
            if (low < best.Low || low == best.Low && side < best.Side) best = (free.X, free.Y, low, side);
        }
        (x, y) = (best.X, best.Y);
        if (best.Low == int.MaxValue) return false;
        Take(x, y, w, h);
        Bottom = Math.Max(Bottom, y + h);
        return true;
    }

    void Take(int x, int y, int w, int h)
    {
        for (var i = m_free.Count - 1; i >= 0; i--)
        {
            var f = m_free[i];
            if (x >= f.X + f.W || x + w <= f.X || y >= f.Y + f.H || y + h <= f.Y) continue;
            m_free.RemoveAt(i);
            if (x > f.X) m_free.Add((f.X, f.Y, x - f.X, f.H));
            if (x + w < f.X + f.W) m_free.Add((x + w, f.Y, f.X + f.W - x - w, f.H));
            if (y > f.Y) m_free.Add((f.X, f.Y, f.W, y - f.Y));
            if (y + h < f.Y + f.H) m_free.Add((f.X, y + h, f.W, f.Y + f.H - y - h));
        }
        for (var i = m_free.Count - 1; i >= 0; i--)
            for (var k = 0; k < m_free.Count; k++)
            {
                if (k == i || !Inside(m_free[i], m_free[k])) continue;
                m_free.RemoveAt(i);
                break;
            }
    }

    static bool Inside((int X, int Y, int W, int H) a, (int X, int Y, int W, int H) b) =>
        a.X >= b.X && a.Y >= b.Y && a.X + a.W <= b.X + b.W && a.Y + a.H <= b.Y + b.H;
}
