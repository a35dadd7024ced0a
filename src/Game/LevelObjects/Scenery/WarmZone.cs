namespace Wickward.Game;

/// <summary>A place that notices the hero: its lamps burn brighter and embers rise while he is there.</summary>
public sealed class WarmZone : Component
{
    const float Seconds = 0.5f;
    float m_dim = 0.15f, m_bright = 0.45f;
    SoftLight[] m_lights = [];
    ParticleRenderer? m_embers;
    int m_inside;

    protected override void Awake()
    {
        foreach (var light in m_lights) light.Color = light.Color.WithAlpha(m_dim);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == GameTag.PLAYER && m_inside++ == 0) Change(m_bright);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Tag == GameTag.PLAYER && --m_inside == 0) Change(m_dim);
    }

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
