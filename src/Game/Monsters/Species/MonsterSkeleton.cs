namespace Wickward.Game;

/// <summary>Walks, strikes to its own beat, and jumps at the hero: once in a jump it strikes, in the air or as it lands.</summary>
public sealed partial class MonsterSkeleton : MonsterWalker
{
    float m_attackCooldownDuration = 2.2f;

    protected override void UpdateStats(float attackScaling, float hpScaling)
    {
        base.UpdateStats(attackScaling, hpScaling);
        m_jumpCooldown = Chance.Range(m_jumpCooldownRange.X, m_jumpCooldownRange.Y);
        m_jumpAttackRange.SetActive(false);
    }

    protected override void FixedUpdate()
    {
        if (isDead || !startBehaviour) return;
        if (!Jumps)
        {
            base.FixedUpdate();
            CountJump();
        }
        else if (m_isKnockedBack) EndJump();
        else StepJump();
    }

    protected override void TryAttack()
    {
        if (IsDue(m_attackCooldownDuration) && m_playerInMeleeRange) Strike();
    }

    /// <summary>False when none of its attacks is ready yet.</summary>
    bool Strike()
    {
        m_jumpMix = Jumps;
        if (!DrawAttack(Object)) return m_jumpMix = false;
        if (Jumps) PlayJumpAnimation();
        return true;
    }

    protected override void AttackComplete()
    {
        m_jumpMix = false;
        base.AttackComplete();
        if (Jumps && !isDead) PlayJumpAnimation();
    }
}
