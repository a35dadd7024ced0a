namespace Wickward.Game;

/// <summary>A painted wall with something behind it. It fades while the hero stands in it.</summary>
public sealed class FloorCanvas : HeroZone
{
    const float Seconds = 0.35f, Faded = 0.12f;
    TileRenderer m_tiles = null!;

    protected override void Awake() => m_tiles = Object.Need<TileRenderer>();

    protected override void HeroEntered() => Fade(Faded);
    protected override void HeroLeft() => Fade(1);

    void Fade(float alpha)
    {
        Tweens.Kill(m_tiles);
        m_tiles.Fade(alpha, Seconds);
    }
}
