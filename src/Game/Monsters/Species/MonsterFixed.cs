namespace Wickward.Game;

/// <summary>A monster that stands where it was put: it attacks to a beat of its own as long as the hero is near.</summary>
public abstract class MonsterFixed : MonsterBehaviour
{
    protected float m_attackCooldownDuration = 3;
    [Live] int m_attackIndex;

    /// <summary>An attack turns none of them. Those that can turn do so by themselves, as soon as the hero is near.</summary>
    protected override bool FacesHeroFor(IAttackModule attack) => false;

    protected override void UpdateStats(float attackScaling, float hpScaling)
    {
        base.UpdateStats(attackScaling, hpScaling);
        m_attackTimer = m_attackCooldownDuration - GetFirstAttackCooldown();
    }

    protected override void FixedUpdate()
    {
        if (isDead || !startBehaviour) return;
        StandFast();
        Watch();
        if (IsDue(m_attackCooldownDuration) && m_playerInRange && bodyState == State.Normal) Fire();
    }

    /// <summary>Called on every step, between its attacks and during them.</summary>
    protected virtual void Watch() { }

    /// <summary>Starts the next attack; they take turns.</summary>
    protected virtual void Fire()
    {
        if (Begin(m_attacks[m_attackIndex], Object.Parent!)) m_attackIndex = (m_attackIndex + 1) % m_attacks.Count;
    }
}
