using System.Collections;

namespace Wickward.Game;

/// <summary>A railing that thrusts out of the ground after the hero has stepped on it: first it rattles, then it hurts.</summary>
public sealed class ObjectSpearTrap : ObjectTrapRow
{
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
        ToggleDamageDealers(true);
        yield return Show("attack");
        Show("attack-idle", loop: true);
        yield return Wait.Seconds(m_attackHoldDuration);
        yield return Show("attack-end");
        ToggleDamageDealers(false);
        yield return Show("idle-transition");
        Show("idle");
        yield return Wait.Seconds(m_cooldownDuration);
        m_isAttacking = false;
    }
}
