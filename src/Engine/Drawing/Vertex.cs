using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Wickward.Engine;

/// <summary>A corner as the graphics card reads it: place in window pixels, place on the page, and the look in bytes.</summary>
[StructLayout(System.Runtime.InteropServices.LayoutKind.Sequential)]
struct Vertex
{
    public const int Size = 28;

    /// <summary>Place outside of every page that stands for a plain colour, which needs no texture and so joins any batch.</summary>
    public static readonly Vector2 Solid = new(-1, -1);

    public Vector2 Place;
    public Vector2 Uv;
    public VertexLook Look;
}

/// <summary>The look of a corner in 12 bytes.</summary>
struct VertexLook
{
    /// <summary>Premultiplied colour; with an alpha of 0 it is added, as light is.</summary>
    public uint Tint;
    /// <summary>Fill colour and phase.</summary>
    public uint Fill;
    /// <summary>Brightness (64 = 1), grey, overlay, outline. For text: edge, softness, grey.</summary>
    public uint Rest;

    const uint PlainRest = 64, NoFill = 0x00FFFFFF;

    public readonly DrawProgram Program => Rest == PlainRest && Fill == NoFill ? DrawProgram.Plain : Rest >> 24 == 0 ? DrawProgram.Sprite : DrawProgram.Outlined;

    public VertexLook(in Look look, float grey)
    {
        Tint = Pack(look.Tint, look.Additive);
        // PERF: most pictures are plain, and packing costs as much as the corners.
        if (look.FillPhase <= 0 && look.Overlay <= 0 && look.Outline <= 0) Fill = NoFill;
        else Fill = Pack(Vector128.Create(look.Fill.R, look.Fill.G, look.Fill.B, look.FillPhase));
        Rest = look.Brightness == 1 && look.Grey <= 0 && grey <= 0 && look.Overlay <= 0 && look.Outline <= 0 ? PlainRest
            : Pack(Vector128.Create(look.Brightness * (64 / 255f), MathF.Max(look.Grey, grey), look.Overlay, look.Outline));
    }

    public VertexLook(Color color, float grey)
    {
        Tint = Pack(color, false);
        Fill = NoFill;
        Rest = grey <= 0 ? PlainRest : Pack(Vector128.Create(64 / 255f, grey, 0, 0));
    }

    public static uint Pack(Color c, bool additive) => Pack(Vector128.Create(c.R * c.A, c.G * c.A, c.B * c.A, additive ? 0 : c.A));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static uint Pack(Vector128<float> v)
    {
        var scaled = Vector128.Min(Vector128.Max(v * 255f + Vector128.Create(0.5f), Vector128<float>.Zero), Vector128.Create(255f));
        var bytes = Vector128.ConvertToInt32(scaled).AsByte();
        return Vector128.Shuffle(bytes, Vector128.Create((byte)0, 4, 8, 12, 0, 4, 8, 12, 0, 4, 8, 12, 0, 4, 8, 12)).AsUInt32().ToScalar();
    }
}
