namespace Wickward.Engine;

/// <summary>The pairs in contact now and those of the step before: the difference is what enters and what leaves.</summary>
sealed class PairBook(bool solid)
{
    sealed class Page
    {
        public ulong[] Keys = new ulong[64];
        public Pair[] Pairs = new Pair[64];
        public int Count;
    }

    static readonly Collision s_collision = new();

    readonly List<int> _entered = [], _stayed = [], _left = [];
    Page _now = new(), _old = new();

    public ReadOnlySpan<Pair> Old => _old.Pairs.AsSpan(0, _old.Count);

    public bool Had(ulong key) => Array.BinarySearch(_old.Keys, 0, _old.Count, key) is >= 0 and var at && !_old.Pairs[at].Missed;

    /// <summary>Turns the page.</summary>
    public void Begin()
    {
        (_now, _old) = (_old, _now);
        // An old pair would hold on to its whole level.
        Array.Clear(_now.Pairs, 0, _now.Count);
        _now.Count = 0;
    }

    public void Add(ulong key, in Pair pair)
    {
        if (_now.Count == _now.Keys.Length)
        {
            Array.Resize(ref _now.Keys, _now.Count * 2);
            Array.Resize(ref _now.Pairs, _now.Count * 2);
        }
        _now.Keys[_now.Count] = key;
        _now.Pairs[_now.Count++] = pair;
    }

    /// <summary>Sorts what was added and finds out what is new and what is gone.</summary>
    public void Compare()
    {
        Array.Sort(_now.Keys, _now.Pairs, 0, _now.Count);
        RemoveDoubles();
        _entered.Clear();
        _stayed.Clear();
        _left.Clear();
        var old = 0;
        for (var i = 0; i < _now.Count; i++)
        {
            for (; old < _old.Count && _old.Keys[old] < _now.Keys[i]; old++) NoteLeft(old);
            if (old < _old.Count && _old.Keys[old] == _now.Keys[i] && !_old.Pairs[old++].Missed) _stayed.Add(i);
            else NoteEntered(i);
        }
        for (; old < _old.Count; old++) NoteLeft(old);
    }

    void NoteLeft(int index)
    {
        if (!_old.Pairs[index].Missed) _left.Add(index);
    }

    /// <summary>What was met first comes first: a shot hits the wall before the one behind it.</summary>
    void NoteEntered(int index)
    {
        var at = _entered.Count;
        while (at > 0 && _now.Pairs[_entered[at - 1]].Time > _now.Pairs[index].Time) at--;
        _entered.Insert(at, index);
    }

    /// <summary>Of several spots of the same two, the earliest and then the hardest tells the story.</summary>
    void RemoveDoubles()
    {
        var to = 0;
        for (var i = 0; i < _now.Count; i++)
        {
            ref var pair = ref _now.Pairs[i];
            if (to > 0 && _now.Keys[to - 1] == _now.Keys[i])
            {
                ref var first = ref _now.Pairs[to - 1];
                if (pair.Time < first.Time || pair.Time == first.Time && pair.Force > first.Force) first = pair;
                continue;
            }
            _now.Keys[to] = _now.Keys[i];
            _now.Pairs[to++] = pair;
        }
        Array.Clear(_now.Pairs, to, _now.Count - to);
        _now.Count = to;
    }

    /// <summary>Tells the components on both sides. They may change anything.</summary>
    public void Report()
    {
        var (enter, stay, exit) = solid
            ? (Callbacks.OnCollisionEnter, Callbacks.OnCollisionStay, Callbacks.OnCollisionExit)
            : (Callbacks.OnTriggerEnter, Callbacks.OnTriggerStay, Callbacks.OnTriggerExit);
        foreach (var i in _left) Tell(exit, _old.Pairs[i]);
        foreach (var i in _entered)
        {
            if (IsThere(i)) Tell(enter, _now.Pairs[i]);
            else _now.Pairs[i].Missed = true;
        }
        foreach (var i in _stayed)
            if (IsThere(i)) Tell(stay, _now.Pairs[i]);
    }

    bool IsThere(int index)
    {
        var (a, b) = (_now.Pairs[index].A, _now.Pairs[index].B);
        return a.Present && b.Present && a.Object.Alive && b.Object.Alive && Pair.Key(a, b) == _now.Keys[index];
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
        (_now, _old) = (new Page(), new Page());
        _entered.Clear();
        _stayed.Clear();
        _left.Clear();
    }
}
