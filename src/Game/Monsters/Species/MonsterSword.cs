using System.Collections;

namespace Wickward.Game;

/// <summary>
/// The walker: patrols between walls and ledges, keeps a band of distance to a hero it has noticed, wanders there, and strikes with one
/// of its attacks. Most ground monsters are this with other numbers.
/// </summary>
public class MonsterSword : MonsterBehaviour
{
    const float Standing = 0.15f;

    protected Vector2 m_moveSpeedRange = new(2, 2.6f);
    /// <summary>Nearer than the first it backs away, further than the second it comes on.</summary>
    protected Vector2 m_maintainDistance = new(1.4f, 3);
    protected Vector2 m_wanderDurationRange = new(0.4f, 0.9f), m_wanderCooldownDurationRange = new(0.2f, 0.6f);
    protected string m_animWalk = "walk", m_animIdle = "idle", m_animRetreat = "retreat";

    [Live] protected float m_moveSpeed;
    [Live] protected bool m_playerInRange, m_playerInMeleeRange;
    [Live] Routine? m_wanderRoutine;
    [Live] double m_firstAttackAt = double.PositiveInfinity;

    float Speed { set => m_body.Velocity = m_body.Velocity with { X = value }; }

    protected override void UpdateStats(float attackScaling, float hpScaling)
    {
        base.UpdateStats(attackScaling, hpScaling);
        m_moveSpeed = Chance.Range(m_moveSpeedRange.X, m_moveSpeedRange.Y) * (1 + m_movementSpeedBonus);
        m_firstAttackAt = Time.Now + GetFirstAttackCooldown();
    }

    protected override void FixedUpdate()
    {
        if (isDead || m_isKnockedBack || !startBehaviour) return;
        if (bodyState == State.Attacking)
        {
            if (CheckAbyss()) Speed = 0;
            return;
        }
        if (m_playerInRange) Hunt();
        else Patrol();
        if (Time.Now >= m_firstAttackAt) TryAttack();
    }

    void Patrol()
    {
        if (CheckAbyss() || CheckWall()) ReverseDirection();
        Show(m_animWalk);
        Speed = m_moveSpeed * m_direction;
    }

    void Hunt()
    {
        UpdateDirection();
        var distance = MathF.Abs(HeroPlace.X - Object.Position.X);
        if (distance > m_maintainDistance.Y && (CheckAbyss() || CheckWall()))
        {
            EndWander();
            Speed = 0;
            Show(m_animIdle);
            return;
        }
        var speed = m_body.Velocity.X * m_direction;
        Show(speed > Standing ? m_animWalk : speed < -Standing ? m_animRetreat : m_animIdle);
        if (m_wanderRoutine != null) return;
        if (distance < m_maintainDistance.X) Speed = -m_moveSpeed * m_direction;
        else if (distance > m_maintainDistance.Y) Speed = m_moveSpeed * m_direction;
        else m_wanderRoutine = StartRoutine(IWander(Chance.Range(m_wanderDurationRange.X, m_wanderDurationRange.Y), Chance.Roll(0.5f) ? 1 : -1));
    }

    IEnumerator IWander(float duration, int direction)
    {
        for (var time = 0f; time < duration; time += Time.Step)
        {
            if (m_isKnockedBack) break;
            if (startBehaviour) Speed = m_moveSpeed * m_direction * direction;
            yield return Wait.NextStep;
        }
        if (!m_isKnockedBack && startBehaviour) Speed = 0;
        yield return Wait.Seconds(Chance.Range(m_wanderCooldownDurationRange.X, m_wanderCooldownDurationRange.Y));
        m_wanderRoutine = null;
    }

    protected void EndWander()
    {
        m_wanderRoutine?.Stop();
        m_wanderRoutine = null;
    }

    protected virtual void TryAttack()
    {
        if (m_playerInMeleeRange) DrawAttack();
    }

    /// <summary>Draws among the attacks that are ready.</summary>
    protected void DrawAttack()
    {
        var ready = 0;
        foreach (var attack in m_attacks) if (!attack.InCooldown) ready++;
        if (ready == 0) return;
        var chosen = Chance.Range(0, ready);
        foreach (var attack in m_attacks)
        {
            if (attack.InCooldown || chosen-- > 0) continue;
            Begin(attack, player?.Object, Object);
            return;
        }
    }

    protected void Begin(IAttackModule attack, SceneObject? target, SceneObject parent)
    {
        EndWander();
        if (CheckGrounded()) Speed = 0;
        Attack();
        attack.CompleteCallback = AttackComplete;
        if (!attack.ExecuteAttack(new(m_direction, 0), target, parent)) AttackComplete();
    }

    protected override void AttackComplete()
    {
        if (isDead) return;
        base.AttackComplete();
        if (!m_isKnockedBack && startBehaviour) Show(m_playerInMeleeRange ? m_animIdle : m_animWalk);
    }

    public override void OnHit(DamageDealerInfo info)
    {
        base.OnHit(info);
        if (m_isKnockedBack) EndWander();
        // An attack that was broken off does not come back by itself.
        if (hitStopAttack && bodyState == State.Attacking) AttackComplete();
    }

    protected override void PlayerInRange(Collider other) => m_playerInRange = true;
    protected override void PlayerOutRange(Collider other) => m_playerInRange = false;
    protected virtual void PlayerInAttackRange(Collider other) => m_playerInMeleeRange = true;
    protected virtual void PlayerOutAttackRange(Collider other) => m_playerInMeleeRange = false;

    protected override void Dead()
    {
        EndWander();
        base.Dead();
    }
}
