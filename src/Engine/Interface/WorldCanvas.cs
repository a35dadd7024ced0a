using System.Numerics;

namespace Wickward.Engine;

/// <summary>Draws a canvas in the world, sorted among the other renderers there: bars over heads, signs, speech.</summary>
sealed class WorldCanvas : Renderer
{
    /// <summary>Units by which parts may reach out of the canvas and still be seen when its rectangle is not.</summary>
    const float Margin = 4;

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            if (Object.UiRect is not { } rect) return default;
            var (min, max) = BoxAround(rect.Low, rect.High, Object.DrawMatrix);
            return (min - new Vector2(Margin), max + new Vector2(Margin));
        }
    }

    protected internal override void Draw(Canvas canvas)
    {
        if (Object.UiRect?.Canvas is not { Enabled: true } layer) return;
        var scale = canvas.ArtScale;
        canvas.ArtScale = 1;
        UiPainter.Draw(canvas, layer);
        canvas.ArtScale = scale;
    }
}
