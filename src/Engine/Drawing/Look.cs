namespace Wickward.Engine;

/// <summary>Per-picture values that travel with every vertex, so that they cost no extra call.</summary>
public record struct Look(Color Tint)
{
    public Color Fill = Color.White;
    /// <summary>0 the picture, 1 its shape in one colour: hit flash.</summary>
    public float FillPhase;
    /// <summary>Recoloured by <see cref="Fill"/> by this share; light and dark stay: shields, poison, ice.</summary>
    public float Overlay;
    /// <summary>Up to 4.</summary>
    public float Brightness = 1;
    public float Grey;
    /// <summary>Light along the inner edge of the shape, in the colour of <see cref="Fill"/>.</summary>
    public float Outline;
    /// <summary>Light that only adds.</summary>
    public bool Additive;
    public static Look Plain => new(Color.White);
}
