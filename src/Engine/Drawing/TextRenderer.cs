using System.Numerics;

namespace Wickward.Engine;

/// <summary>Text in the world: numbers that rise from a hit, signs, names.</summary>
public sealed class TextRenderer : Renderer
{
    readonly TextLayout m_layout = new();
    TextStyle m_style = new(0.5f) { Align = TextAlign.Centre, Place = TextPlace.Middle };

    /// <summary>Rich text; in data a text may be a key of the text table: "@sign-closed".</summary>
    public string Text { get; set; } = "";
    /// <summary>Height of the text in units.</summary>
    public float FontSize { get => m_style.Size; set => m_style.Size = value; }
    public string Font { get => m_style.Font; set => m_style.Font = value; }
    public TextAlign Align { get => m_style.Align; set => m_style.Align = value; }
    public TextPlace Place { get => m_style.Place; set => m_style.Place = value; }
    public Color OutlineColor { get => m_style.Outline; set => m_style.Outline = value; }
    public float OutlineWidth { get => m_style.OutlineWidth; set => m_style.OutlineWidth = value; }
    public Color Shadow { get => m_style.Shadow; set => m_style.Shadow = value; }
    public Vector2 ShadowOffset { get => m_style.ShadowOffset; set => m_style.ShadowOffset = value; }
    public float Spacing { get => m_style.Spacing; set => m_style.Spacing = value; }
    public float Stretch { get => m_style.Stretch; set => m_style.Stretch = value; }
    /// <summary>Lines are broken at this width; 0 = never.</summary>
    public float Width { get; set; }
    public int VisibleLetters { get => m_layout.VisibleLetters; set => m_layout.VisibleLetters = value; }

    /// <summary>The measured text.</summary>
    public TextLayout Layout
    {
        get
        {
            m_layout.Set(Texts.Resolve(Text), m_style, Width > 0 ? Width : float.PositiveInfinity);
            return m_layout;
        }
    }

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            var size = Layout.Size + new Vector2(m_style.Size);
            return BoxAround(-size, size, Object.DrawMatrix);
        }
    }

    protected internal override void Draw(Canvas canvas)
    {
        var matrix = Object.DrawMatrix;
        // Text is never mirrored with its figure.
        if (matrix.GetDeterminant() < 0) (matrix.M11, matrix.M12) = (-matrix.M11, -matrix.M12);
        canvas.Text(Layout, matrix, Look);
    }
}
