using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// A property that tweens can move, read and written as up to four numbers. Made once for each kind, so that starting a
/// tween needs no delegates of its own.
/// </summary>
sealed class TweenProperty(Func<object, Vector4> read, Action<object, Vector4> write)
{
    public readonly Func<object, Vector4> Read = read;
    public readonly Action<object, Vector4> Write = write;

    public static TweenProperty Of<T>(Func<T, float> read, Action<T, float> write) where T : class =>
        new(o => new(read((T)o), 0, 0, 0), (o, v) => write((T)o, v.X));

    public static TweenProperty Of<T>(Func<T, Vector2> read, Action<T, Vector2> write) where T : class =>
        new(o => new(read((T)o), 0, 0), (o, v) => write((T)o, new(v.X, v.Y)));

    public static TweenProperty Of<T>(Func<T, Color> read, Action<T, Color> write) where T : class =>
        new(o => Pack(read((T)o)), (o, v) => write((T)o, new(v.X, v.Y, v.Z, v.W)));

    public static Vector4 Pack(Color c) => new(c.R, c.G, c.B, c.A);
}
