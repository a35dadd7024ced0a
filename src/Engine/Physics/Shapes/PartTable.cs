using System.Numerics;
using System.Runtime.Intrinsics;

namespace Wickward.Engine;

/// <summary>
/// The boxes around all parts in the world, in the order in which they came. Every question begins here.
/// </summary>
sealed class PartTable
{
    // PERF: plain arrays, eight boxes at a time. A floor has some hundred parts: that is faster than keeping a tree.
    const int Lanes = 8;

    float[] _minX = [], _minY = [], _maxX = [], _maxY = [];
    int[] _layers = [], _triggers = [];
    Part?[] _parts = [];
    int _count, _gaps;

    /// <summary>Slots of the last <see cref="Find"/>.</summary>
    public int[] Found { get; private set; } = [];

    public Part this[int slot] => _parts[slot]!;

    public void Add(Part part)
    {
        if (_count == _parts.Length) Grow();
        part.Slot = _count++;
        _parts[part.Slot] = part;
        Update(part);
    }

    public void Remove(Part part)
    {
        if (part.Slot < 0) return;
        Hide(part.Slot);
        _parts[part.Slot] = null;
        part.Slot = -1;
        _gaps++;
    }

    public void Update(Part part)
    {
        var slot = part.Slot;
        if (part.Vanished)
        {
            Hide(slot);
            return;
        }
        (_minX[slot], _minY[slot]) = (part.Min.X, part.Min.Y);
        (_maxX[slot], _maxY[slot]) = (part.Max.X, part.Max.Y);
        _layers[slot] = 1 << part.Owner.Layer;
        _triggers[slot] = part.Owner.IsTrigger ? _layers[slot] : 0;
    }

    /// <summary>Writes the slots of all parts on these layers whose boxes touch this one to <see cref="Found"/>, in order.</summary>
    public int Find(Vector2 min, Vector2 max, int layers, bool onlyTriggers = false)
    {
        var of = onlyTriggers ? _triggers : _layers;
        var (x0, y0) = (Vector256.Create(min.X), Vector256.Create(min.Y));
        var (x1, y1) = (Vector256.Create(max.X), Vector256.Create(max.Y));
        var mask = Vector256.Create(layers);
        var found = 0;
        for (var at = 0; at < _count; at += Lanes)
        {
            var hit = Vector256.LessThanOrEqual(Vector256.Create(_minX, at), x1)
                & Vector256.GreaterThanOrEqual(Vector256.Create(_maxX, at), x0)
                & Vector256.LessThanOrEqual(Vector256.Create(_minY, at), y1)
                & Vector256.GreaterThanOrEqual(Vector256.Create(_maxY, at), y0);
            var bits = Vector256.AndNot(hit.AsInt32(), Vector256.Equals(Vector256.Create(of, at) & mask, Vector256<int>.Zero)).ExtractMostSignificantBits();
            for (; bits != 0; bits &= bits - 1) Found[found++] = at + BitOperations.TrailingZeroCount(bits);
        }
        return found;
    }

    /// <summary>Closes the gaps of parts that left. Between steps only, as slots change.</summary>
    public void Tidy()
    {
        if (_gaps < 32) return;
        var to = 0;
        for (var from = 0; from < _count; from++)
        {
            if (_parts[from] is not { } part) continue;
            part.Slot = to;
            _parts[to] = part;
            (_minX[to], _minY[to], _maxX[to], _maxY[to]) = (_minX[from], _minY[from], _maxX[from], _maxY[from]);
            (_layers[to], _triggers[to]) = (_layers[from], _triggers[from]);
            to++;
        }
        for (var i = to; i < _count; i++)
        {
            Hide(i);
            _parts[i] = null;
        }
        _count = to;
        _gaps = 0;
    }

    void Hide(int slot)
    {
        _minX[slot] = float.PositiveInfinity;
        _maxX[slot] = float.NegativeInfinity;
        _layers[slot] = _triggers[slot] = 0;
    }

    void Grow()
    {
        var size = Math.Max(_count * 2, 256);
        Array.Resize(ref _minX, size);
        Array.Resize(ref _minY, size);
        Array.Resize(ref _maxX, size);
        Array.Resize(ref _maxY, size);
        Array.Resize(ref _layers, size);
        Array.Resize(ref _triggers, size);
        Array.Resize(ref _parts, size);
        Found = new int[size];
        for (var i = _count; i < size; i++) Hide(i);
    }
}
