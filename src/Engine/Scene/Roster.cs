using System.Runtime.CompilerServices;

namespace Wickward.Engine;

/// <summary>Where a component stands in the rosters, so that it can leave without a search.</summary>
[InlineArray(Length)]
struct RosterPlaces
{
    public const int Length = 5;
    int _first;
}

/// <summary>
/// Enabled components in the order in which they were enabled. Components may join and leave while it is walked:
/// who leaves is not called any more, who joins waits for the next walk.
/// </summary>
sealed class Roster<T>(int place) where T : Component
{
    T?[] _items = new T?[64];
    int _count, _gaps, _walks;

    public void Add(T item)
    {
        if (_count == _items.Length)
        {
            // Without a window nobody walks the renderers: who left makes room here.
            if (_gaps > 0 && _walks == 0) Close();
            if (_count > _items.Length / 2) Array.Resize(ref _items, _items.Length * 2);
        }
        _items[_count++] = item;
        item.Places[place] = _count;
    }

    public void Remove(T item)
    {
        ref var at = ref item.Places[place];
        if (at == 0) return;
        _items[at - 1] = null;
        at = 0;
        _gaps++;
    }

    /// <summary>Walk over the result, leaving out nulls, and call <see cref="End"/>.</summary>
    public int Begin()
    {
        if (_walks++ == 0 && _gaps > 0) Close();
        return _count;
    }

    public void End() => _walks--;

    public T? this[int index] => _items[index];

    /// <summary>All of them for readers that neither add nor remove meanwhile.</summary>
    public ReadOnlySpan<T> All
    {
        get
        {
            if (_gaps > 0) Close();
            return _items.AsSpan(0, _count)!;
        }
    }

    public void Clear()
    {
        for (var i = 0; i < _count; i++)
            if (_items[i] is { } item) item.Places[place] = 0;
        Array.Clear(_items);
        _count = _gaps = _walks = 0;
    }

    void Close()
    {
        var to = 0;
        for (var i = 0; i < _count; i++)
        {
            if (_items[i] is not { } item) continue;
            if (to != i)
            {
                _items[to] = item;
                item.Places[place] = to + 1;
            }
            to++;
        }
        Array.Clear(_items, to, _count - to);
        _count = to;
        _gaps = 0;
    }
}
