using System.Numerics;

namespace Wickward.Engine;

enum DrawProgram : byte { Sprite, Text, Group }

enum DrawKind : byte
{
    /// <summary>Corners with one texture and program.</summary>
    Quads,
    /// <summary>From here on only this rectangle is drawn.</summary>
    Clip,
    /// <summary>From here on everything goes into a texture of its own...</summary>
    BeginGroup,
    /// <summary>... until here; the following corners show it.</summary>
    EndGroup,
}

/// <summary>One order to the graphics card.</summary>
struct DrawCommand
{
    public DrawKind Kind;
    public DrawProgram Program;
    public uint Texture;
    public int First, Count;
    public ClipRect Clip;
}

/// <summary>A rectangle of window pixels, y down.</summary>
record struct ClipRect(int Left, int Top, int Right, int Bottom)
{
    public readonly int Width => Right - Left;
    public readonly int Height => Bottom - Top;
    public readonly bool IsEmpty => Right <= Left || Bottom <= Top;
    public readonly ClipRect Cut(ClipRect by) =>
        new(Math.Max(Left, by.Left), Math.Max(Top, by.Top), Math.Min(Right, by.Right), Math.Min(Bottom, by.Bottom));
    /// <summary>Whole pixels around the places.</summary>
    public static ClipRect Around(Vector2 min, Vector2 max) =>
        new((int)MathF.Floor(Limit(min.X)), (int)MathF.Floor(Limit(min.Y)), (int)MathF.Ceiling(Limit(max.X)), (int)MathF.Ceiling(Limit(max.Y)));
    static float Limit(float v) => Math.Clamp(v, -30000, 30000);
}

/// <summary>Everything of one frame: corners and orders in the order of drawing. Kept and filled anew each frame.</summary>
sealed class DrawList
{
    public Vertex[] Vertices = new Vertex[4 * 4096];
    public int VertexCount;
    public DrawCommand[] Commands = new DrawCommand[256];
    public int CommandCount;

    public void Clear() => VertexCount = CommandCount = 0;

    public ref DrawCommand Add(DrawKind kind)
    {
        if (CommandCount == Commands.Length) Array.Resize(ref Commands, CommandCount * 2);
        ref var command = ref Commands[CommandCount++];
        command = new() { Kind = kind, First = VertexCount };
        return ref command;
    }

    /// <summary>Room for this many corners, drawn with the texture; joins the command before when it can.</summary>
    public Span<Vertex> Take(int corners, uint texture, DrawProgram program)
    {
        if (CommandCount == 0) Add(DrawKind.Quads).Program = program;
        ref var last = ref Commands[CommandCount - 1];
        var fits = last.Kind == DrawKind.Quads && last.Program == program && (last.Texture == texture || texture == 0 || last.Texture == 0);
        if (!fits || program == DrawProgram.Group)
        {
            last = ref Add(DrawKind.Quads);
            last.Program = program;
        }
        // Plain colours need no texture, so they take the one that comes.
        if (texture != 0) last.Texture = texture;
        last.Count += corners;
        if (VertexCount + corners > Vertices.Length) Array.Resize(ref Vertices, Math.Max(Vertices.Length * 2, VertexCount + corners));
        VertexCount += corners;
        return Vertices.AsSpan(VertexCount - corners, corners);
    }
}
