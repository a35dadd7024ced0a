using System.Collections;

namespace Wickward.Game;

/// <summary>Flies: keeps a band of distance to the hero's chest, drifts there, and strikes whenever it can.</summary>
public class MonsterEmberHatchet : MonsterBehaviour
{
    protected float m_moveSpeed = 3.4f, m_wanderRange = 1, m_wanderCooldown = 1, m_knockbackDuration = 0.3f;
    Vector2 m_maintainDistance = new(1.6f, 3);
    [Live] bool m_playerInRange, m_isKnockback;
    [Live] protected bool m_canFlip;
    [Live] float m_wanderTimer;
    [Live] Vector2 m_moveDirection;
    [Live] Routine? m_stunned;

    protected bool Stunned => m_isKnockback || m_isKnockedBack;

    protected override void UpdateStats(float attackScaling, float hpScaling)
    {
        base.UpdateStats(attackScaling, hpScaling);
        m_moveSpeed *= 1 + m_movementSpeedBonus;
    }

    protected override void FixedUpdate()
    {
        if (isDead || !startBehaviour || !m_playerInRange) return;
        if (bodyState == State.Attacking)
        {
            if (m_canFlip) UpdateDirection();
            return;
        }
        if (Stunned) return;
        UpdateDirection();
        Movement();
        TryAttack();
    }

    void Movement()
    {
        bodyState = State.Move;
        Show("move");
        m_wanderTimer += Time.Step;
        var way = HeroPlace + Vector2.UnitY - Object.Position;
        if (way.Length() > m_maintainDistance.Y) m_moveDirection = Aim.Unit(way);
        else if (way.Length() < m_maintainDistance.X) m_moveDirection = -Aim.Unit(way);
        else if (m_wanderTimer >= m_wanderCooldown)
        {
            m_wanderTimer = 0;
            m_moveDirection = Aim.Unit(new(Chance.Range(-m_wanderRange, m_wanderRange), Chance.Range(-m_wanderRange, m_wanderRange)));
        }
        var from = Vector2.Zero;
        m_body.Velocity = Aim.Smooth(Aim.Unit(m_body.Velocity), m_moveDirection, ref from, 0.1f) * m_moveSpeed;
    }

    protected virtual void TryAttack()
    {
        if (!m_attacks[0].InCooldown) Begin(m_attacks[0]);
    }

    protected void Begin(IAttackModule attack)
    {
        m_body.Velocity = Vector2.Zero;
        Attack();
        attack.CompleteCallback = AttackComplete;
        if (!attack.ExecuteAttack(Aim.Unit(HeroPlace - Object.Position), player?.Object, Object)) AttackComplete();
    }

    protected override void AttackComplete()
    {
        if (isDead) return;
        base.AttackComplete();
        m_canFlip = false;
        m_body.Velocity = Vector2.Zero;
        Show("idle");
    }

    protected override void PlayerInRange(Collider other) => m_playerInRange = true;

    protected override void PlayerOutRange(Collider other)
    {
        m_playerInRange = false;
        if (!isDead && !Stunned) m_body.Velocity = Vector2.Zero;
    }

    /// <summary>Even a hit that does not push it makes it reel.</summary>
    protected override void Knockback(SceneObject attacker, Vector2 position, float knockbackStrength)
    {
        base.Knockback(attacker, position, knockbackStrength);
        if (m_isKnockedBack || isDead) return;
        m_stunned?.Stop();
        m_stunned = StartRoutine(IStunned());
    }

    IEnumerator IStunned()
    {
        m_isKnockback = true;
        yield return Wait.Seconds(m_knockbackDuration);
        m_isKnockback = false;
    }

    protected override void Dead()
    {
        m_isAirborneMonster = false;
        m_collider.IsTrigger = false;
        base.Dead();
    }
}
