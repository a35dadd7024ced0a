using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// The layers behind the world. Each one moves with a share of the camera's way and repeats after its own width; the landmark
/// is seen once. Higher views scale all layers, so that they always fill the window.
/// </summary>
public sealed class ParallaxBackground : Renderer
{
    /// <summary>Height in art pixels for which the layers were drawn, and how far they reach beyond it above and below.</summary>
    const float c_height = 1152, c_reach = 48;

    SpriteFrame[] m_layers = [];
    string m_season = "";

    public ParallaxBackground() => Order = -10000;

    /// <summary>DeathBridge, Factory, Ship.</summary>
    public string Season
    {
        get => m_season;
        set
        {
            m_season = value;
            m_layers = Pictures.Under($"{value}/background/");
            if (m_layers.Length == 0) Log.Error($"{this}: no background '{value}'");
        }
    }

    /// <summary>Left end of the floor and the height of its lowest ground: where the layers stand as they were drawn.</summary>
    public Vector2 Origin { get; set; }

    /// <summary>The landmark is in the middle of the view when the camera is so far from the origin; without, it stands as it was drawn.</summary>
    public float? LandmarkAt { get; set; }

    public override (Vector2 Min, Vector2 Max) Bounds => (Camera.Position, Camera.Position);

    protected internal override void Draw(Canvas canvas)
    {
        var view = Camera.View;
        var scale = view.Y * 64 / c_height;
        var corner = Camera.Position + new Vector2(-view.X, view.Y) / 2;
        var width = view.X * 64 / scale;
        // The left edge of a view of ordinary height: zooming must not move the layers sideways.
        var left = (Camera.Position.X - Origin.X) * 64 - width / 2;
        var up = (Camera.Position.Y - Origin.Y) * 64 - c_height / 2;
        var look = Look;
        look.Tint = look.Tint.WithAlpha(1);
        // Layers fade as one picture: nothing shines through the near ones while a season changes.
        canvas.PushGroup(Color.A);
        foreach (var layer in m_layers)
        {
            // Softly up to the rim of the strip: a hard stop would show.
            var drop = c_reach * MathF.Tanh(up * layer.Speed / c_reach);
            var x = -left * layer.Speed;
            if (layer.Once)
            {
                if (LandmarkAt is { } at) x = width / 2 - layer.Corner.X - layer.Size.X / 2 + (at - Camera.Position.X + Origin.X) * 64 * layer.Speed;
                if (x + layer.Corner.X < width && x + layer.Corner.X + layer.Size.X > 0) Show(canvas, layer, x, drop, corner, scale, look);
                continue;
            }
            var step = layer.Size.X;
            // The first strip whose end is in view.
            x -= MathF.Floor((x + layer.Corner.X + step) / step) * step;
            for (; x + layer.Corner.X < width; x += step) Show(canvas, layer, x, drop, corner, scale, look);
        }
        canvas.PopGroup();
    }

    static void Show(Canvas canvas, SpriteFrame layer, float x, float y, Vector2 corner, float scale, in Look look)
    {
        var at = corner + new Vector2(x, -y) * (scale / 64);
        canvas.Sprite(layer, new Matrix3x2(scale, 0, 0, scale, at.X, at.Y), look);
    }
}
