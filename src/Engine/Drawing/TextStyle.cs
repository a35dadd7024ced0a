using System.Numerics;

namespace Wickward.Engine;

/// <summary>How a text looks. Sizes are in units of where it is drawn.</summary>
public record struct TextStyle(float Size)
{
    public string Font = "Inter-SemiBold";
    public Color Color = Color.White;
    public Color Outline = Color.Clear;
    public float OutlineWidth;
    public Color Shadow = Color.Clear;
    public Vector2 ShadowOffset;
    /// <summary>Extra space between letters, in shares of the size.</summary>
    public float Spacing;
    /// <summary>Width of the letters as a share of the drawn one; numbers use 0.85.</summary>
    public float Stretch = 1;
    public float LineHeight = 1.2f;
    public TextAlign Align;
    public TextPlace Place;
    /// <summary>Every digit takes the same room, so that a running counter does not tremble.</summary>
    public bool EvenDigits;
    /// <summary>Key of the picture that &lt;sprite=0&gt; shows.</summary>
    public string Icon = "";
}
