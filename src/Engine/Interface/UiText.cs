using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Text in a rectangle. Rich text knows the colours of the palette by name. A named style sets the look; what is set
/// here wins over the style, in whichever order.
/// </summary>
public sealed partial class UiText : UiGraphic
{
    static readonly TextStyle s_plain = new(30);

    TextStyle m_named = s_plain;
    string m_text = "", m_styleName = "";
    string? m_font;
    float? m_size, m_outlineWidth, m_spacing, m_stretch, m_lineHeight;
    Color? m_outline, m_shadow;
    Vector2? m_shadowOffset;
    TextAlign m_align = TextAlign.Centre;
    TextPlace m_place = TextPlace.Middle;
    bool m_wrap = true, m_fitWidth, m_fitHeight;
    float m_minSize;

    /// <summary>Rich text; in data a text may be a key of the text table: "@settings-title".</summary>
    public string Text
    {
        get => m_text;
        set
        {
            if (m_text == value) return;
            m_text = value ?? "";
            Forget(m_fitWidth || m_fitHeight);
        }
    }

    /// <summary>Name of the style: "label", "number", "title", "minor" and others, see text-styles.json.</summary>
    public string Style
    {
        get => m_styleName;
        set
        {
            m_named = value == "" ? s_plain : TextStyles.Get(value);
            m_styleName = value;
            Forget();
        }
    }

    protected override Color UsualColor => m_named.Color;

    public float FontSize { get => m_size ?? m_named.Size; set => Change(ref m_size, value); }
    /// <summary>Name of the font: Inter-SemiBold for labels, Inter-Bold for numbers and titles.</summary>
    public string Font { get => m_font ?? m_named.Font; set => Change(ref m_font, value); }
    public TextAlign Align { get => m_align; set => Change(ref m_align, value); }
    public TextPlace Place { get => m_place; set => Change(ref m_place, value); }
    public Color Outline { get => m_outline ?? m_named.Outline; set => Change(ref m_outline, value); }
    public float OutlineWidth { get => m_outlineWidth ?? m_named.OutlineWidth; set => Change(ref m_outlineWidth, value); }
    public Color Shadow { get => m_shadow ?? m_named.Shadow; set => Change(ref m_shadow, value); }
    public Vector2 ShadowOffset { get => m_shadowOffset ?? m_named.ShadowOffset; set => Change(ref m_shadowOffset, value); }
    public float Spacing { get => m_spacing ?? m_named.Spacing; set => Change(ref m_spacing, value); }
    public float Stretch { get => m_stretch ?? m_named.Stretch; set => Change(ref m_stretch, value); }
    public float LineHeight { get => m_lineHeight ?? m_named.LineHeight; set => Change(ref m_lineHeight, value); }
    public bool Wrap { get => m_wrap; set => Change(ref m_wrap, value); }
    /// <summary>Least size to which the text shrinks to fit; 0 = it never shrinks.</summary>
    public float MinSize { get => m_minSize; set => Change(ref m_minSize, value); }
    /// <summary>Makes the rectangle as wide as the text.</summary>
    public bool FitWidth { get => m_fitWidth; set => Change(ref m_fitWidth, value); }
    public bool FitHeight { get => m_fitHeight; set => Change(ref m_fitHeight, value); }
    public int VisibleLetters { get; set; } = int.MaxValue;

    TextStyle Look(float size, Color color) => m_named with
    {
        Size = size,
        Font = Font,
        // Alpha is applied when drawing, so that fading does not break the lines anew.
        Color = color,
        Outline = Outline,
        OutlineWidth = OutlineWidth,
        Shadow = Shadow,
        ShadowOffset = ShadowOffset,
        Spacing = Spacing,
        Stretch = Stretch,
        LineHeight = LineHeight,
        Align = m_align,
        Place = m_place,
    };

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Forget();
    }

    void Forget(bool fits = true)
    {
        m_version++;
        if (fits) Object?.UiRect?.Invalidate();
    }
}
