using System.Numerics;

namespace Wickward.Engine;

/// <summary>Light that brightens what is behind it: lamps, glows, light on the ground.</summary>
public sealed class SoftLight : Renderer
{
    /// <summary>A white picture that is brightest in its middle; the colour comes from <see cref="Renderer.Color"/>, the strength from its alpha.</summary>
    public SpriteFrame? Sprite { get; set; }
    /// <summary>Width and height of the light in units.</summary>
    public Vector2 Size { get; set; } = new(6);
    /// <summary>Share of the strength that flickers like a flame.</summary>
    public float Flicker { get; set; }

    public override (Vector2 Min, Vector2 Max) Bounds => BoxAround(-Size / 2, Size / 2, Object.DrawMatrix);

    protected internal override void Draw(Canvas canvas)
    {
        Sprite ??= Pictures.Get("lights/soft");
        var look = Look;
        look.Additive = true;
        if (Flicker > 0)
        {
            var t = (float)(Time.Now % 1000) + Object.TreeIndex * 1.7f;
            var wave = 0.5f + 0.25f * MathF.Sin(t * 11) + 0.25f * MathF.Sin(t * 17.3f + MathF.Sin(t * 5));
            look.Tint = look.Tint.WithAlpha(look.Tint.A * (1 - Flicker * wave));
        }
        canvas.Sliced(Sprite, -Size / 2, Size / 2, Object.DrawMatrix, look);
    }
}
