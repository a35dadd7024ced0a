namespace Wickward.Engine;

/// <summary>Pairs in contact in this step and in the one before; reports by the difference which contacts begin, stay and end.</summary>
sealed class PairBook(bool solid)
{
    sealed class Page
    {
        public ulong[] Keys = new ulong[64];
        public Pair[] Pairs = new Pair[64];
        public int Count;
    }

    static readonly Collision s_collision = new();

    readonly List<int> m_entered = [], m_stayed = [], m_left = [];
    Page m_now = new(), m_old = new();

    public ReadOnlySpan<Pair> Old => m_old.Pairs.AsSpan(0, m_old.Count);

    public bool Had(ulong key) => Array.BinarySearch(m_old.Keys, 0, m_old.Count, key) is >= 0 and var at && !m_old.Pairs[at].Missed;

    /// <summary>Begins a new step: the pairs so far become the old ones.</summary>
    public void Begin()
    {
        (m_now, m_old) = (m_old, m_now);
        // An old pair would keep its whole level in memory.
        Array.Clear(m_now.Pairs, 0, m_now.Count);
        m_now.Count = 0;
    }

    public void Add(ulong key, in Pair pair)
    {
        if (m_now.Count == m_now.Keys.Length)
        {
            Array.Resize(ref m_now.Keys, m_now.Count * 2);
            Array.Resize(ref m_now.Pairs, m_now.Count * 2);
        }
        m_now.Keys[m_now.Count] = key;
        m_now.Pairs[m_now.Count++] = pair;
    }

    /// <summary>Sorts the pairs of this step and finds out which are new and which are gone.</summary>
    public void Compare()
    {
        Array.Sort(m_now.Keys, m_now.Pairs, 0, m_now.Count);
        RemoveDoubles();
        m_entered.Clear();
        m_stayed.Clear();
        m_left.Clear();
        var old = 0;
        for (var i = 0; i < m_now.Count; i++)
        {
            for (; old < m_old.Count && m_old.Keys[old] < m_now.Keys[i]; old++) NoteLeft(old);
            if (old < m_old.Count && m_old.Keys[old] == m_now.Keys[i] && !m_old.Pairs[old++].Missed) m_stayed.Add(i);
            else NoteEntered(i);
        }
        for (; old < m_old.Count; old++) NoteLeft(old);
    }

    void NoteLeft(int index)
    {
        if (!m_old.Pairs[index].Missed) m_left.Add(index);
    }

    /// <summary>Adds a new contact, sorted by time: a shot must hit the wall before whoever stands behind it.</summary>
    void NoteEntered(int index)
    {
        var at = m_entered.Count;
        while (at > 0 && m_now.Pairs[m_entered[at - 1]].Time > m_now.Pairs[index].Time) at--;
        m_entered.Insert(at, index);
    }

    /// <summary>Keeps one contact for each pair of colliders: the earliest, and among those the hardest.</summary>
    void RemoveDoubles()
    {
        var to = 0;
        for (var i = 0; i < m_now.Count; i++)
        {
            ref var pair = ref m_now.Pairs[i];
            if (to > 0 && m_now.Keys[to - 1] == m_now.Keys[i])
            {
                ref var first = ref m_now.Pairs[to - 1];
                if (pair.Time < first.Time || pair.Time == first.Time && pair.Force > first.Force) first = pair;
                continue;
            }
            m_now.Keys[to] = m_now.Keys[i];
            m_now.Pairs[to++] = pair;
        }
        Array.Clear(m_now.Pairs, to, m_now.Count - to);
        m_now.Count = to;
    }

    /// <summary>Calls the components on both sides, which may change anything in the scene.</summary>
    public void Report()
    {
        var (enter, stay, exit) = solid
            ? (Callbacks.OnCollisionEnter, Callbacks.OnCollisionStay, Callbacks.OnCollisionExit)
            : (Callbacks.OnTriggerEnter, Callbacks.OnTriggerStay, Callbacks.OnTriggerExit);
        foreach (var i in m_left) Tell(exit, m_old.Pairs[i]);
        foreach (var i in m_entered)
        {
            if (IsThere(i)) Tell(enter, m_now.Pairs[i]);
            else m_now.Pairs[i].Missed = true;
        }
        foreach (var i in m_stayed)
            if (IsThere(i)) Tell(stay, m_now.Pairs[i]);
    }

    bool IsThere(int index)
    {
        var (a, b) = (m_now.Pairs[index].A, m_now.Pairs[index].B);
        return a.Present && b.Present && a.Object.Alive && b.Object.Alive && Pair.Key(a, b) == m_now.Keys[index];
    }

    void Tell(Callbacks what, in Pair pair)
    {
        Tell(what, pair, pair.A, pair.B, 1);
        Tell(what, pair, pair.B, pair.A, -1);
    }

    void Tell(Callbacks what, in Pair pair, Collider own, Collider other, float side)
    {
        var body = own.Holder;
        var above = body.IsHidden || body.Object == own.Object ? null : body.Object;
        if (((own.Object.Hears | (above?.Hears ?? Callbacks.None)) & what) == 0) return;
        if (solid)
        {
            (s_collision.Own, s_collision.Other, s_collision.Point) = (own, other, pair.Point);
            (s_collision.Normal, s_collision.RelativeVelocity) = (pair.Normal * -side, pair.Relative * side);
            if (own.Object.Alive) own.Object.Tell(what, s_collision);
            if (above is { Alive: true }) above.Tell(what, s_collision);
            return;
        }
        if (own.Object.Alive) own.Object.Tell(what, other);
        if (above is { Alive: true }) above.Tell(what, other);
    }

    public void Clear()
    {
        (m_now, m_old) = (new Page(), new Page());
        m_entered.Clear();
        m_stayed.Clear();
        m_left.Clear();
    }
}
