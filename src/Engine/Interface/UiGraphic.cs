namespace Wickward.Engine;

/// <summary>Something seen on a canvas.</summary>
public abstract partial class UiGraphic : Component
{
    Color? m_color;

    public Color Color { get => m_color ?? UsualColor; set => m_color = value; }
    protected virtual Color UsualColor => Color.White;
    /// <summary>Takes taps, or lets them through.</summary>
    public bool TakesInput { get; set; } = true;
    public float Grey { get; set; }
    public float Brightness { get; set; } = 1;
    public UiRect Rect => Object.UiRect ?? Object.Add<UiRect>();

    /// <summary>Its drawing has failed before: told once, not sixty times a second.</summary>
    internal bool IsBroken { get; set; }

    /// <summary>The tint is the own colour with everything that parents add to it.</summary>
    protected internal abstract void Draw(Canvas canvas, Color tint);

    /// <summary>The picture's values for drawing, with the light that a control throws on its parts.</summary>
    protected Look LookOf(Color tint) => new(tint) { Brightness = Brightness * UiPainter.Light, Grey = Grey };

    internal override void Attach()
    {
        if (Object.UiRect == null) Object.Add<UiRect>();
    }
}
