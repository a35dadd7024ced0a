using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// A picture that fills its rectangle; borders of the picture keep their size. In the mode Sliced, <see cref="Fill"/> makes it
/// shorter instead of cutting it, so that bars keep their round end.
/// </summary>
public sealed partial class UiImage : UiGraphic
{
    /// <summary>In data the key of the picture; none = a plain rectangle.</summary>
    public SpriteFrame? Sprite { get; set; }
    public SpriteMode Mode { get; set; }
    public FillKind FillKind { get; set; }
    public float Fill { get; set; } = 1;
    /// <summary>Makes the picture as large as fits without changing its proportions.</summary>
    public bool KeepShape { get; set; }

    /// <summary>Picture shown instead while a control is pressed or disabled.</summary>
    internal SpriteFrame? Stand { get; set; }

    protected internal override void Draw(Canvas canvas, Color tint)
    {
        var rect = Object.UiRect!;
        var (min, max) = (rect.Low, rect.High);
        var matrix = Object.DrawMatrix;
        var sprite = Stand ?? Sprite;
        if (sprite == null)
        {
            Shorten(ref min, ref max);
            canvas.Rect(min, max, matrix, tint);
            return;
        }
        if (KeepShape) Shrink(sprite.Size, ref min, ref max);
        var look = LookOf(tint);
        switch (Mode)
        {
            case SpriteMode.Tiled: canvas.Tiled(sprite, min, max, matrix, look); break;
            case SpriteMode.Filled when Fill < 1: canvas.Filled(sprite, min, max, FillKind, MathF.Max(Fill, 0), matrix, look); break;
            default:
                Shorten(ref min, ref max);
                if (max.X > min.X && max.Y > min.Y) canvas.Sliced(sprite, min, max, matrix, look);
                break;
        }
    }

    void Shorten(ref Vector2 min, ref Vector2 max)
    {
        if (Fill >= 1) return;
        var size = (max - min) * MathF.Max(Fill, 0);
        switch (FillKind)
        {
            case FillKind.HorizontalFromRight: min.X = max.X - size.X; break;
            case FillKind.Vertical: max.Y = min.Y + size.Y; break;
            case FillKind.VerticalFromTop: min.Y = max.Y - size.Y; break;
            default: max.X = min.X + size.X; break;
        }
    }

    static void Shrink(Vector2 shape, ref Vector2 min, ref Vector2 max)
    {
        var room = max - min;
        if (shape.X <= 0 || shape.Y <= 0) return;
        var size = shape * MathF.Min(room.X / shape.X, room.Y / shape.Y);
        min += (room - size) / 2;
        max = min + size;
    }
}
