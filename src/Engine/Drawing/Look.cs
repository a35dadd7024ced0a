namespace Wickward.Engine;

/// <summary>How one picture is coloured. The values travel with every vertex, so that they cost no extra draw call.</summary>
public record struct Look(Color Tint)
{
    public Color Fill = Color.White;
    /// <summary>Share by which <see cref="Fill"/> covers the picture; at 1 only its shape is left: hit flash.</summary>
    public float FillPhase;
    /// <summary>Share by which <see cref="Fill"/> recolours the picture while light and dark stay: shields, poison, ice.</summary>
    public float Overlay;
    /// <summary>1 = as drawn; up to 4.</summary>
    public float Brightness = 1;
    public float Grey;
    /// <summary>Light along the inner edge of the shape, in the colour of <see cref="Fill"/>.</summary>
    public float Outline;
    /// <summary>Adds to the colours behind the picture, as light does.</summary>
    public bool Additive;
    public static Look Plain => new(Color.White);
}
