using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Text in a rectangle. Rich text knows the colours of the palette by name. A named style sets font, size, colour and
/// edges at once; what is set after it wins, so in data it stands first.
/// </summary>
public sealed partial class UiText : UiGraphic
{
    TextStyle m_style = new(30) { Align = TextAlign.Centre, Place = TextPlace.Middle };
    string m_text = "", m_named = "";
    bool m_wrap = true, m_fitWidth, m_fitHeight;
    float m_size = 30, m_minSize;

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

    /// <summary>"label", "number", "title", "minor" and others: see text-styles.json.</summary>
    public string Style
    {
        get => m_named;
        set
        {
            m_named = value;
            if (value == "") return;
            var style = TextStyles.Get(value);
            Color = style.Color;
            m_size = style.Size;
            m_style = style with { Color = Color.White, Align = m_style.Align, Place = m_style.Place };
            Forget();
        }
    }

    public float FontSize { get => m_size; set => Change(ref m_size, value); }
    /// <summary>Inter-SemiBold for labels, Inter-Bold for numbers and titles.</summary>
    public string Font { get => m_style.Font; set => Change(ref m_style.Font, value); }
    public TextAlign Align { get => m_style.Align; set => Change(ref m_style.Align, value); }
    public TextPlace Place { get => m_style.Place; set => Change(ref m_style.Place, value); }
    public Color Outline { get => m_style.Outline; set => Change(ref m_style.Outline, value); }
    public float OutlineWidth { get => m_style.OutlineWidth; set => Change(ref m_style.OutlineWidth, value); }
    public Color Shadow { get => m_style.Shadow; set => Change(ref m_style.Shadow, value); }
    public Vector2 ShadowOffset { get => m_style.ShadowOffset; set => Change(ref m_style.ShadowOffset, value); }
    public float Spacing { get => m_style.Spacing; set => Change(ref m_style.Spacing, value); }
    public float Stretch { get => m_style.Stretch; set => Change(ref m_style.Stretch, value); }
    public float LineHeight { get => m_style.LineHeight; set => Change(ref m_style.LineHeight, value); }
    public bool Wrap { get => m_wrap; set => Change(ref m_wrap, value); }
    /// <summary>Shrinks down to this size to fit; 0 = never.</summary>
    public float MinSize { get => m_minSize; set => Change(ref m_minSize, value); }
    /// <summary>The rectangle takes the size of the text.</summary>
    public bool FitWidth { get => m_fitWidth; set => Change(ref m_fitWidth, value); }
    public bool FitHeight { get => m_fitHeight; set => Change(ref m_fitHeight, value); }
    public int VisibleLetters { get; set; } = int.MaxValue;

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
