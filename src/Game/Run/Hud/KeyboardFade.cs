namespace Wickward.Game;

/// <summary>On-screen buttons step back while the player uses keys. They can still be tapped, and a tap brings them back.</summary>
public sealed class KeyboardFade : Component
{
    const float Seconds = 0.4f;

    UiGroup m_group = null!;
    float m_alpha = 0.25f;
    bool m_faded;

    protected override void Update()
    {
        if (Input.KeyboardInUse == m_faded) return;
        m_faded = !m_faded;
        Tweens.Kill(m_group);
        m_group.Fade(m_faded ? m_alpha : 1, Seconds).SetUnscaled();
    }
}
