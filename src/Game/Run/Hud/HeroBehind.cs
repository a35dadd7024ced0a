namespace Wickward.Game;

/// <summary>Fades a part of the screen while the hero is behind it, high up on a wall for example.</summary>
public sealed class HeroBehind : Component
{
    const float Seconds = 0.2f;

    UiGroup m_group = null!;
    UiRect m_area = null!;
    float m_alpha = 0.3f;
    SceneObject? m_hero;
    bool m_faded;

    protected override void LateUpdate()
    {
        if (!m_hero.IsAlive()) m_hero = RLPlayerController.Current?.Object;
        var behind = m_hero != null && m_area.Contains(UiCanvas.FromWorld(m_hero.DrawPosition + Vector2.UnitY));
        if (behind == m_faded) return;
        m_faded = behind;
        Tweens.Kill(m_group);
        m_group.Fade(behind ? m_alpha : 1, Seconds).SetUnscaled();
    }
}
