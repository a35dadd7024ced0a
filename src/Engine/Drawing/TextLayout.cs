using System.Numerics;

namespace Wickward.Engine;

public enum TextAlign { Left, Centre, Right }
public enum TextPlace { Top, Middle, Bottom }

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
    /// <summary>Letters narrower or wider than drawn; numbers use 0.85.</summary>
    public float Stretch = 1;
    public float LineHeight = 1.2f;
    public TextAlign Align;
    public TextPlace Place;
}

/// <summary>
/// Measured and broken text, made again only when text, style or width change. Rich text:
/// &lt;color=#ffcc00&gt; or a palette name, &lt;size=30&gt; or &lt;size=80%&gt;, &lt;voffset=0.2em&gt;, &lt;b&gt;, &lt;sprite name=gold&gt;, &lt;br&gt;.
/// </summary>
public sealed class TextLayout
{
    public void Set(string text, in TextStyle style, float width = float.PositiveInfinity, bool wrap = true) => throw new NotImplementedException();
    /// <summary>Size that the text takes.</summary>
    public Vector2 Size => throw new NotImplementedException();
    public int LineCount => throw new NotImplementedException();
    /// <summary>How many letters are shown: for texts that write themselves.</summary>
    public int VisibleLetters { get; set; } = int.MaxValue;
    public int LetterCount => throw new NotImplementedException();
}
