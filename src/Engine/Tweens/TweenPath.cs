using System.Numerics;

namespace Wickward.Engine;

/// <summary>A way through points that can be asked by share of its length, so that things move on it at an even speed.</summary>
sealed class TweenPath
{
    const int Pieces = 12;
    readonly Vector2[] _places;
    readonly float[] _lengths;

    public TweenPath(Vector2 start, ReadOnlySpan<Vector2> points, bool smooth)
    {
        var pieces = smooth ? Pieces : 1;
        _places = new Vector2[points.Length * pieces + 1];
        _lengths = new float[_places.Length];
        _places[0] = start;
        for (var i = 1; i < _places.Length; i++)
        {
            var leg = (i - 1) / pieces;
            var a = leg == 0 ? start : points[leg - 1];
            var b = points[leg];
            _places[i] = smooth
                ? Curve(leg > 1 ? points[leg - 2] : leg == 1 ? start : a * 2 - b, a, b, leg + 1 < points.Length ? points[leg + 1] : b * 2 - a, ((i - 1) % pieces + 1f) / pieces)
                : b;
            _lengths[i] = _lengths[i - 1] + Vector2.Distance(_places[i - 1], _places[i]);
        }
    }

    public Vector2 At(float share)
    {
        var length = Math.Clamp(share, 0, 1) * _lengths[^1];
        var next = 1;
        while (next < _lengths.Length - 1 && _lengths[next] < length) next++;
        if (next >= _places.Length) return _places[0];
        var span = _lengths[next] - _lengths[next - 1];
        return Vector2.Lerp(_places[next - 1], _places[next], span > 0 ? (length - _lengths[next - 1]) / span : 1);
    }

    /// <summary>Passes b and c with the direction of their neighbours.</summary>
    static Vector2 Curve(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
