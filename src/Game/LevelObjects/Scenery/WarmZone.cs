namespace Wickward.Game;

/// <summary>A place that notices the hero: its lamps burn brighter and embers rise while he is there.</summary>
public sealed class WarmZone : HeroZone
{
    const float Seconds = 0.5f;
    float m_dim = 0.15f, m_bright = 0.45f;
    SoftLight[] m_lights = [];
    ParticleRenderer? m_embers;

    protected override void Awake()
    {
        foreach (var light in m_lights) light.Color = light.Color.WithAlpha(m_dim);
    }

    protected override void HeroEntered() => Change(m_bright);
    protected override void HeroLeft() => Change(m_dim);

    void Change(float strength)
    {
        foreach (var light in m_lights)
        {
            Tweens.Kill(light);
            light.Fade(strength, Seconds);
        }
        if (strength == m_bright) m_embers?.Play();
        else m_embers?.Stop();
    }
}
