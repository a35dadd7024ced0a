using System.Collections;

namespace Wickward.Game;

/// <summary>A platform that shakes as soon as somebody stands on it, then falls.</summary>
public class ObjectPlatformCollapsible : FadingPlatform
{
    string m_audioShake = "obj-platform-fall-shake";
    float m_timeShow = 5, m_timeHide = 2;
    [Live] bool m_falling;
    [Live] Voice m_shaking;

    protected override void OnDisable() => m_shaking.Stop();

    protected override void FixedUpdate()
    {
        if (m_falling || !HasRider()) return;
        m_falling = true;
        StartRoutine(Fade());
    }

    IEnumerator Fade()
    {
        m_animation.Play("hit", loop: true);
        m_shaking = SoundManager.PlaySoundAt(m_audioShake, Object.Position);
        yield return Wait.Seconds(m_timeShow);
        m_shaking.Stop();
        Leave();
        m_animation.Play("off");
        yield return Wait.Seconds(m_animation.Duration("off") + m_timeHide);
        Return();
        m_animation.Play("on");
        yield return Wait.Seconds(m_animation.Duration("on"));
        m_collider.Enabled = true;
        m_animation.Play("idle", loop: true);
        m_falling = false;
    }
}
