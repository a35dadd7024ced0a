namespace Wickward.ContentBuilder;

/// <summary>Simulates a jump, fall or climb, with all its possible courses at once.</summary>
sealed partial class HeroReach
{
    readonly Dictionary<int, (Dictionary<int, Bits> To, Dictionary<int, Bits> Touched)> m_hops = [];

    /// <summary>All stands that one jump, fall or climb leads to, with the places where the hero lands.</summary>
    public Dictionary<int, Bits> Hop(int stand) => Course(stand).To;

    (Dictionary<int, Bits> To, Dictionary<int, Bits> Touched) Course(int stand)
    {
        if (m_hops.TryGetValue(stand, out var known)) return known;
        var (level, places, _) = Stands[stand];
        var land = new Dictionary<int, Bits>();
        var touched = new Dictionary<int, Bits>();
        Fly(level, places, land, touched);
        var to = new Dictionary<int, Bits>();
        foreach (var (y, at) in land) Reach(to, y, at);
        foreach (var carrier in m_carriers)
        {
            if (!carrier.Any(c => c.Level == level && c.Places.Meets(places))) continue;
            foreach (var (y, at) in carrier) Reach(to, y, at);
        }
        // A tube joins its own two ends, a gate leads to all others.
        foreach (var ways in m_floor.Things.Where(t => m_kinds.Of(t).IsGate).ToLookup(t => t.Path.Length > 1 ? t : null))
        {
            var gates = ways.SelectMany(t => t.Path.Length > 1 ? [t.Path[0], t.Path[^1]] : new[] { new System.Numerics.Vector2(t.X, t.Y) }).Select(at => StandAt(at.X, at.Y)).ToList();
            if (gates.Contains(stand)) foreach (var gate in gates) if (gate >= 0) to[gate] = Stands[gate].Places;
        }
        to.Remove(stand);
        return m_hops[stand] = (to, touched);
    }

    void Reach(Dictionary<int, Bits> to, int level, Bits at)
    {
        foreach (var k in m_at[level])
            if (at.Meets(Stands[k].Places)) Add(to, k, at & Stands[k].Places);
    }

    static void Add<T>(Dictionary<T, Bits> sets, T key, Bits more) where T : notnull => sets[key] = sets.TryGetValue(key, out var there) ? there | more : more;

    /// <summary>Follows all courses from some places. A state is the height of the feet, the phase of the jump, and whether a jump in the air is left.</summary>
    void Fly(int level, Bits places, Dictionary<int, Bits> land, Dictionary<int, Bits> touched)
    {
        var seen = new Dictionary<(int Y, int Phase, bool Jump), Bits>();
        var now = new Dictionary<(int Y, int Phase, bool Jump), Bits> { [(10 * level, 0, m_airJump)] = places };
        var edge = ((places.Up() | places.Down()) & Free(10 * level)) - m_ground[level];
        if (edge.Any) now[(10 * level, Apex, m_airJump)] = edge;
        for (var tick = 1; now.Count > 0; tick++)
        {
            var next = new Dictionary<(int Y, int Phase, bool Jump), Bits>();
            void Go(int y, int phase, bool jump, Bits at)
            {
                if (seen.TryGetValue((y, phase, jump), out var before)) at -= before;
                if (!at.Any) return;
                Add(seen, (y, phase, jump), at);
                Add(next, (y, phase, jump), at);
            }
            foreach (var ((y, phase, jump), begin) in now)
            {
                var at = begin;
                for (var r = y / 10; r <= (y + 19) / 10; r++) Add(touched, r, at);
                int to;
                if (phase < Apex)
                {
                    to = y + m_up[phase];
                    for (var r = (y + 19) / 10 + 1; r <= (to + 19) / 10 && r < m_height; r++)
                    {
                        // Where the head hits a ceiling, the fall begins.
                        var hit = at & m_solid[r];
                        if (!hit.Any) continue;
                        Go(10 * r - 20, Apex, jump, hit);
                        at -= hit;
                    }
                }
                else
                {
                    to = Math.Max(y - s_down[Math.Min(phase - Apex, s_down.Length - 1)], 10);
                    for (var l = y / 10; l >= (to + 9) / 10; l--)
                    {
                        var hit = at & (l > 0 ? m_ground[l] | m_solid[l - 1] : m_ground[l]);
                        if (!hit.Any) continue;
                        Add(land, l, hit);
                        at -= hit;
                    }
                }
                if (!at.Any) continue;
                var free = Free(to);
                if (!(m_weak && tick % 7 == 0)) at = (at.Wider() & free).Wider();
                at &= free;
                Go(to, Math.Min(phase + 1, Apex + s_down.Length - 1), jump, at);
                if (jump && phase is 4 or Apex or Apex + 3 or Apex + 6) Go(to, 0, false, at);
                if (!m_climb || phase < Apex || (to + 8) / 10 >= m_height) continue;
                var foot = to - to % 5;
                var hold = at & m_grip[(foot + 5) / 10] & Free(foot);
                if (hold.Any && foot < 10 * m_floor.Height) Go(foot, 0, m_airJump, hold);
            }
            now = next;
        }
    }
}
