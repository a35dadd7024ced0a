using System.Numerics;

namespace Wickward.Engine;

/// <summary>A picture in the world.</summary>
public sealed partial class SpriteRenderer : Renderer
{
    /// <summary>In data the key of the picture.</summary>
    public SpriteFrame? Sprite { get; set; }
    public SpriteMode Mode { get; set; }
    /// <summary>Size of sliced, tiled and filled pictures in units; zero = the picture's own.</summary>
    public Vector2 Size { get; set; }
    public FillKind FillKind { get; set; }
    public float Fill { get; set; } = 1;
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    public bool Additive { get; set; }
    /// <summary>Speed of the picture inside a tiled area, in units a second.</summary>
    public Vector2 Scroll { get; set; }
    /// <summary>Where the picture begins inside a tiled area, in units.</summary>
    public Vector2 ScrollOffset { get; set; }

    /// <summary>Rectangle of the picture, seen from the object; the pivot stays at the object whatever the size.</summary>
    (Vector2 Min, Vector2 Max) Area
    {
        get
        {
            if (Sprite == null) return default;
            var size = Mode == SpriteMode.Plain || Size == Vector2.Zero ? Sprite.Size / 64 : Size;
            var pivot = -Sprite.Corner / Sprite.Size;
            var min = new Vector2(-pivot.X * size.X, (pivot.Y - 1) * size.Y);
            return (min, min + size);
        }
    }

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            var (min, max) = Area;
            return BoxAround(min, max, Matrix);
        }
    }

    Matrix3x2 Matrix
    {
        get
        {
            var matrix = Object.DrawMatrix;
            if (FlipX) (matrix.M11, matrix.M12) = (-matrix.M11, -matrix.M12);
            if (FlipY) (matrix.M21, matrix.M22) = (-matrix.M21, -matrix.M22);
            return matrix;
        }
    }

    protected internal override void Draw(Canvas canvas)
    {
        if (Sprite == null) return;
        var look = Look;
        look.Additive = Additive;
        if (Mode == SpriteMode.Plain) { canvas.Sprite(Sprite, Matrix, look); return; }
        var (min, max) = Area;
        switch (Mode)
        {
            case SpriteMode.Sliced: canvas.Sliced(Sprite, min, max, Matrix, look); break;
            case SpriteMode.Filled: canvas.Filled(Sprite, min, max, FillKind, Fill, Matrix, look); break;
            case SpriteMode.Tiled:
                // Only the rest of a whole picture counts: large numbers would make the movement rough.
                var size = Sprite.Size / 64;
                var moved = new Vector2((float)(Time.Now * Scroll.X % size.X), (float)(Time.Now * Scroll.Y % size.Y));
                canvas.Tiled(Sprite, min, max, Matrix, look, ScrollOffset + moved);
                break;
        }
    }
}
