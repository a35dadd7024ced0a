using System.Numerics;

namespace Wickward.Engine;

/// <summary>Draws something in the world. Sorted by group, order, then place in the tree.</summary>
public abstract class Renderer : Component
{
    /// <summary>Higher ones lie above; equal ones follow the tree: later siblings and children lie above.</summary>
    public int Order { get; set; }
    public Color Color { get; set; } = Color.White;

    /// <summary>Colour that covers the picture by the share <see cref="FillPhase"/>: hit flash.</summary>
    public Color FillColor { get; set; } = Color.White;
    public float FillPhase { get; set; }
    /// <summary>Share by which the fill colour recolours the picture; light and dark stay.</summary>
    public float Overlay { get; set; }
    /// <summary>Light along the inner edge, in the fill colour.</summary>
    public float Outline { get; set; }
    public float Brightness { get; set; } = 1;
    /// <summary>0 coloured, 1 grey.</summary>
    public float Grey { get; set; }

    /// <summary>All values above, for the canvas.</summary>
    protected Look Look => new(Color)
    {
        Fill = FillColor,
        FillPhase = FillPhase,
        Overlay = Overlay,
        Outline = Outline,
        Brightness = Brightness,
        Grey = Grey,
    };

    /// <summary>World box, for leaving out what the camera does not see.</summary>
    public abstract (Vector2 Min, Vector2 Max) Bounds { get; }
    protected internal abstract void Draw(Canvas canvas);

    /// <summary>Drawing has failed before; errors are logged once, not in every frame.</summary>
    bool m_broken;

    internal bool IsInView
    {
        get
        {
            if (Color.A <= 0) return false;
            try
            {
                var (min, max) = Bounds;
                return Camera.Sees(min, max);
            }
            catch (Exception e)
            {
                Tell("Bounds", e);
                return false;
            }
        }
    }

    /// <summary>Calls <see cref="Draw"/>; an error costs only this picture.</summary>
    internal void Show(Canvas canvas)
    {
        var depth = canvas.Depth;
        try { Draw(canvas); }
        catch (Exception e)
        {
            canvas.Depth = depth;
            Tell("Draw", e);
        }
    }

    void Tell(string what, Exception e)
    {
        if (!m_broken) Log.Error($"{this} {what}", e);
        m_broken = true;
    }

    /// <summary>The box around a rectangle that a matrix moves and turns.</summary>
    protected static (Vector2 Min, Vector2 Max) BoxAround(Vector2 min, Vector2 max, in Matrix3x2 matrix)
    {
        var middle = Vector2.Transform((min + max) / 2, matrix);
        var half = (max - min) / 2;
        var reach = new Vector2(
            MathF.Abs(matrix.M11) * half.X + MathF.Abs(matrix.M21) * half.Y,
            MathF.Abs(matrix.M12) * half.X + MathF.Abs(matrix.M22) * half.Y);
        return (middle - reach, middle + reach);
    }
}
