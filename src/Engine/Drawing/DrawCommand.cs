using System.Numerics;

namespace Wickward.Engine;

/// <summary>Programs of the graphics card. Sprite can draw plain pictures, too, but Plain costs a software driver half as much.</summary>
enum DrawProgram : byte { Plain, Sprite, Outlined, Text, Group }

enum DrawKind : byte
{
    /// <summary>Corners with one texture and program.</summary>
    Quads,
    /// <summary>Limits the commands that follow to a rectangle.</summary>
    Clip,
}

/// <summary>An order to the graphics card.</summary>
struct DrawCommand
{
    public DrawKind Kind;
    public DrawProgram Program;
    public uint Texture;
    public int First, Count;
    public ClipRect Clip;
    /// <summary>Groups: the pass in which the group was drawn, and the way from its place in the window to its place there.</summary>
    public int Pass, MoveX, MoveY;
}

/// <summary>A rectangle of window pixels, y down.</summary>
record struct ClipRect(int Left, int Top, int Right, int Bottom)
{
    public readonly int Width => Right - Left;
    public readonly int Height => Bottom - Top;
    public readonly bool IsEmpty => Right <= Left || Bottom <= Top;
    public readonly ClipRect Cut(ClipRect by) =>
        new(Math.Max(Left, by.Left), Math.Max(Top, by.Top), Math.Min(Right, by.Right), Math.Min(Bottom, by.Bottom));
    public readonly ClipRect Moved(int x, int y) => new(Left + x, Top + y, Right + x, Bottom + y);
    /// <summary>Whole pixels around the places.</summary>
    public static ClipRect Around(Vector2 min, Vector2 max) =>
        new((int)MathF.Floor(Limit(min.X)), (int)MathF.Floor(Limit(min.Y)), (int)MathF.Ceiling(Limit(max.X)), (int)MathF.Ceiling(Limit(max.Y)));
    static float Limit(float v) => Math.Clamp(v, -30000, 30000);
}
