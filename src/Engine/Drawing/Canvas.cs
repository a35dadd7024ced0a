using System.Numerics;

namespace Wickward.Engine;

/// <summary>Takes the pictures, shapes and texts of one frame, of world and interface alike, and joins them to few draw calls.</summary>
public sealed partial class Canvas
{
    DrawList m_list = new();
    Matrix3x2 m_view = Matrix3x2.Identity;
    float m_unitsPerPixel = 1;
    float m_pixelsPerUnit = 1;

    internal DrawList List => m_list;

    /// <summary>Size of the window in pixels.</summary>
    public Vector2 Window { get; private set; }

    /// <summary>Takes the colour out of everything that follows by this share.</summary>
    public float Grey { get; set; }

    /// <summary>Art pixels in one unit: 64 in the world, 1 in the interface, also for interface that stands in the world.</summary>
    public float ArtScale { get => 1 / m_unitsPerPixel; set => m_unitsPerPixel = 1 / value; }

    /// <summary>Window pixels that one unit of the view takes, for choosing how finely to draw.</summary>
    public float PixelsPerUnit => m_pixelsPerUnit;

    internal void Begin(Vector2 window)
    {
        Window = window;
        Grey = 0;
        m_list.Clear();
        m_clips.Clear();
        m_groups.Clear();
        m_hidden = m_level = 0;
        m_list.Add(new() { Kind = DrawKind.Clip, Clip = Clip });
        SetView(Matrix3x2.Identity, 1);
    }

    /// <summary>Sets the units of all places that follow; the matrix turns them into window pixels (y down).</summary>
    internal void SetView(in Matrix3x2 toPixels, float artScale)
    {
        m_view = toPixels;
        ArtScale = artScale;
        m_pixelsPerUnit = MathF.Sqrt(MathF.Abs(toPixels.GetDeterminant()));
    }

    /// <summary>Sets the view of the interface: origin in the middle of the window, y up, canvas units.</summary>
    internal void UseInterface(float scale) =>
        SetView(new Matrix3x2(scale, 0, 0, -scale, Window.X / 2, Window.Y / 2), 1);

    /// <summary>Sets the view of the world: what the camera sees.</summary>
    internal void UseWorld(Vector2 centre, float pixelsPerUnit) =>
        SetView(new Matrix3x2(pixelsPerUnit, 0, 0, -pixelsPerUnit, Window.X / 2 - centre.X * pixelsPerUnit, Window.Y / 2 + centre.Y * pixelsPerUnit), 64);

    /// <summary>Corners of one parallelogram: upper left, right and down along its edges.</summary>
    static void Put(Span<Vertex> at, Vector2 corner, Vector2 right, Vector2 down, Vector4 uv, in VertexLook look)
    {
        at[0] = new() { Place = corner, Uv = new(uv.X, uv.Y), Look = look };
        at[1] = new() { Place = corner + right, Uv = new(uv.Z, uv.Y), Look = look };
        at[2] = new() { Place = corner + right + down, Uv = new(uv.Z, uv.W), Look = look };
        at[3] = new() { Place = corner + down, Uv = new(uv.X, uv.W), Look = look };
    }

    /// <summary>The texture of a picture; false while it is being read or while nothing shows.</summary>
    bool Ready(SpriteFrame frame, out uint texture)
    {
        texture = 0;
        return m_hidden == 0 && PageTextures.Use(frame.Page, out texture);
    }
}
