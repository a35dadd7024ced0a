namespace Wickward.ContentBuilder;

/// <summary>Finds ways between stands: what can be reached, past which points, and how long it takes.</summary>
sealed partial class HeroReach
{
    /// <summary>The stand under a point; -1 when there is none.</summary>
    public int StandAt(float x, float y)
    {
        var at = Bits.Range(m_size, (int)Math.Round(5 * x) - 2, (int)Math.Round(5 * x) + 2);
        for (var l = (int)y; l > 0; l--)
        {
            foreach (var k in m_at[l]) if (Stands[k].Places.Meets(at)) return k;
            if (l <= m_floor.Height && m_floor.IsSolid((int)x, l - 1)) break;
        }
        return -1;
    }

    /// <summary>All stands that can be reached; those on spikes only with <paramref name="hurt"/>.</summary>
    public HashSet<int> Walk(int start, bool hurt = false)
    {
        var found = new HashSet<int> { start };
        var todo = new Stack<int>(found);
        while (todo.TryPop(out var i))
            foreach (var k in Hop(i).Keys)
                if ((hurt || !Stands[k].Hurts) && found.Add(k)) todo.Push(k);
        return found;
    }

    /// <summary>Whether the hero's body passes this point on the ways between the found stands.</summary>
    public bool Touches(HashSet<int> found, float x, float y, float radius = 0.8f)
    {
        var near = Bits.Range(m_size, (int)Math.Round(5 * (x - radius)) - 1, (int)Math.Round(5 * (x + radius)) + 1);
        foreach (var i in found)
        {
            var stand = Stands[i];
            if (stand.Level - 0.5f <= y && y <= stand.Level + 2.2f && stand.Places.Meets(near)) return true;
            var touched = Course(i).Touched;
            for (var row = (int)(y - 0.3f); row <= (int)(y + 0.8f); row++)
                if (touched.TryGetValue(row, out var at) && at.Meets(near)) return true;
        }
        return false;
    }

    /// <summary>The found stands from which the goal can be reached.</summary>
    public HashSet<int> BackTo(int goal, HashSet<int> found)
    {
        var before = new Dictionary<int, List<int>>();
        foreach (var i in found)
            foreach (var k in Hop(i).Keys)
            {
                if (!before.TryGetValue(k, out var list)) before[k] = list = [];
                list.Add(i);
            }
        var good = new HashSet<int> { goal };
        var todo = new Stack<int>(good);
        while (todo.TryPop(out var i))
            if (before.TryGetValue(i, out var list)) foreach (var k in list) if (good.Add(k)) todo.Push(k);
        return good;
    }

    /// <summary>Seconds, last place and units of the quickest way; null when there is none.</summary>
    public (double Seconds, int Place, double Units)? Way(int from, int to, int place)
    {
        var queue = new PriorityQueue<int, (double Seconds, int Stand, int Place, double Units)>();
        var done = new HashSet<int>();
        queue.Enqueue(from, (0, from, place, 0));
        while (queue.TryDequeue(out _, out var at))
        {
            if (at.Stand == to) return (at.Seconds, at.Place, at.Units);
            if (!done.Add(at.Stand)) continue;
            foreach (var (k, landing) in Hop(at.Stand))
            {
                if (done.Contains(k) || Stands[k].Hurts) continue;
                var next = landing.Nearest(at.Place);
                var rise = Stands[k].Level - Stands[at.Stand].Level;
                var seconds = at.Seconds + Math.Max(Math.Abs(next - at.Place) / 40.0, rise > 0 ? 0.1 * rise : -0.05 * rise) + 0.15;
                queue.Enqueue(k, (seconds, k, next, at.Units + Math.Abs(next - at.Place) / 5.0 + Math.Abs(rise)));
            }
        }
        return null;
    }
}
