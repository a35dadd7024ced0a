using System.Collections;

namespace Wickward.Game;

/// <summary>One fork: it shakes under whoever steps on it, springs up, and sinks back.</summary>
public sealed class ObjectSpringSpikeTrapChild : Component
{
    const float Half = 0.5f;

    float m_activateTime = 0.45f, m_spikeMoveTime = 0.06f, m_spikeRetractDelay = 0.5f, m_spikeRetractTime = 0.3f, m_trapCooldown = 0.4f;
    SceneObject m_trapBaseRenderer = null!, m_spikeHitbox = null!, m_damageDealer = null!;
    [Live] bool m_active;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsHero() && !m_active) StartRoutine(ISpring());
    }

    IEnumerator ISpring()
    {
        m_active = true;
        SoundManager.PlaySoundAt("obj-spear-trap-ready", Object.Position);
        m_trapBaseRenderer.Shake(m_activateTime, 0.1f, 30);
        yield return Wait.Seconds(m_activateTime);
        m_damageDealer.SetActive(true);
        SoundManager.PlaySoundAt("obj-spring-spike-out", Object.Position);
        m_spikeHitbox.MoveLocalY(Half, m_spikeMoveTime);
        yield return Wait.Seconds(m_spikeMoveTime + m_spikeRetractDelay);
        m_spikeHitbox.MoveLocalY(-Half, m_spikeRetractTime);
        yield return Wait.Seconds(m_spikeRetractTime);
        m_damageDealer.SetActive(false);
        yield return Wait.Seconds(m_trapCooldown);
        m_active = false;
    }
}
