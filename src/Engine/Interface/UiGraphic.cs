namespace Wickward.Engine;

/// <summary>Base of everything that is drawn on a canvas: pictures, texts, figures.</summary>
public abstract partial class UiGraphic : Component
{
    Color? m_color;

    public Color Color { get => m_color ?? UsualColor; set => m_color = value; }
    protected virtual Color UsualColor => Color.White;
    /// <summary>Whether the element takes taps or lets them through to what is behind.</summary>
    public bool TakesInput { get; set; } = true;
    public float Grey { get; set; }
    public float Brightness { get; set; } = 1;
    public UiRect Rect => Object.UiRect ?? Object.Add<UiRect>();

    /// <summary>Drawing has failed before; errors are logged once, not in every frame.</summary>
    internal bool IsBroken { get; set; }

    /// <summary>Draws the element in its colour, to which parents may have added.</summary>
    protected internal abstract void Draw(Canvas canvas, Color tint);

    /// <summary>Values for the canvas, with the brightness that a control under the mouse gives its parts.</summary>
    protected Look LookOf(Color tint) => new(tint) { Brightness = Brightness * UiPainter.Light, Grey = Grey };

    internal override void Attach()
    {
        if (Object.UiRect == null) Object.Add<UiRect>();
    }
}
