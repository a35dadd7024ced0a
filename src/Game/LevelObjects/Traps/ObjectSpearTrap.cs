using System.Collections;

namespace Wickward.Game;

/// <summary>A railing that thrusts out of the ground after the hero has stepped on it: first it rattles, then it hurts.</summary>
public sealed class ObjectSpearTrap : ObjectTrapRow
{
    /// <summary>Seconds of the thrust until the points stand above the ground, and of the way back until they are low again.</summary>
    const float Rising = 0.05f, Sinking = 0.15f;

    float m_attackWarmUpDuration = 0.5f, m_attackHoldDuration = 0.5f, m_cooldownDuration = 0.5f;
    [Live] bool m_isAttacking;

    protected override void Awake()
    {
        base.Awake();
        ToggleDamageDealers(false);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == GameTag.PLAYER && !m_isAttacking) StartRoutine(IAttack());
    }

    IEnumerator IAttack()
    {
        m_isAttacking = true;
        SoundManager.PlaySoundAt("obj-spear-trap-ready", Object.Position);
        yield return Show("trigger");
        Show("warm-up", loop: true);
        yield return Wait.Seconds(m_attackWarmUpDuration);
        SoundManager.PlaySoundAt("obj-spear-trap-out", Object.Position);
        Tweens.After(Rising, () => ToggleDamageDealers(true)).SetTarget(this);
        yield return Show("attack");
        Show("attack-idle", loop: true);
        yield return Wait.Seconds(m_attackHoldDuration);
        Tweens.After(Sinking, () => ToggleDamageDealers(false)).SetTarget(this);
        yield return Show("attack-end");
        yield return Show("idle-transition");
        Show("idle");
        yield return Wait.Seconds(m_cooldownDuration);
        m_isAttacking = false;
    }
}
