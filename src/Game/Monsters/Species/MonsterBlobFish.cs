namespace Wickward.Game;

/// <summary>
/// A fish that jumps anywhere, and comes down with a hot belly: get out from under it when it glows. Then a wave runs along the floor to both sides:
/// jump over that.
/// </summary>
public class MonsterBlobFish : MonsterFixed
{
    /// <summary>Weight at the top of a jump, where it hangs for a moment.</summary>
    const float Hovering = 0.2f;
    /// <summary>Seconds of a jump in the air.</summary>
    const float Flight = 0.85f;

    float m_jumpForce = 15, m_jumpGravityScale = 2.4f, m_fallGravityScale = 6;
    /// <summary>Units a second to the side.</summary>
    Vector2 m_horizontalJumpMovementRange = new(-5, 5);
    JumpAnimation[] m_jumpAnimation = [];
    /// <summary>The underside, which hurts as long as it falls.</summary>
    SceneObject m_fallDamageDealer = null!;
    Template? m_landEffect;

    [Live] JumpStages m_jump = null!;
    [Live] float m_horizontalMovement;

    protected virtual JumpAnimation[] Clips => m_jumpAnimation;
    protected virtual int LandingAttack => 0;
    protected virtual float FallGravity => m_fallGravityScale;
    protected bool IsAtPeak => m_jump.Stage == JumpStages.Turn;

    protected override void UpdateStats(float attackScaling, float hpScaling)
    {
        base.UpdateStats(attackScaling, hpScaling);
        m_jump = new(this, skeleton!, m_body);
        m_fallDamageDealer.Need<STObjectDealDamage>().UpdateDamage(m_damage, Object);
        m_fallDamageDealer.SetActive(false);
    }

    protected override void Watch()
    {
        if (m_playerInRange && bodyState == State.Normal && !m_isKnockedBack) UpdateDirection();
    }

    protected override void FixedUpdate()
    {
        if (isDead || !startBehaviour) return;
        if (!m_jump.IsActive) base.FixedUpdate();
        else if (m_isKnockedBack) EndJump();
        else StepJump();
    }

    protected override void Fire()
    {
        if (m_isKnockedBack || m_jumpForce == 0) return;
        m_attackTimer = 0;
        m_body.Velocity = Vector2.Zero;
        Warn();
        Jump();
    }

    protected virtual void Jump() => m_jump.Begin(Clips);

    protected virtual void StepJump()
    {
        if (m_jump.Step()) Enter(m_jump.Stage);
        if (m_jump.IsActive) m_body.Velocity = m_body.Velocity with { X = m_horizontalMovement };
    }

    void Enter(int stage)
    {
        if (stage == JumpStages.Rise) OnJump();
        else if (stage == JumpStages.Turn) OnReachJumpPeak();
        else if (stage == JumpStages.Fall)
        {
            Weigh(FallGravity);
            m_fallDamageDealer.SetActive(true);
        }
        else if (stage == JumpStages.Landing) Land();
    }

    protected virtual void OnJump()
    {
        m_horizontalMovement = SafeJump(Chance.Range(m_horizontalJumpMovementRange.X, m_horizontalJumpMovementRange.Y) * Flight) / Flight;
        Weigh(m_jumpGravityScale);
        m_body.Velocity = new(m_horizontalMovement, m_jumpForce);
        SoundManager.PlaySoundAt(SoundOf("attack"), Object.Position);
    }

    protected virtual void OnReachJumpPeak() => Weigh(Hovering);

    /// <summary>Holds it in the air, right where it is.</summary>
    protected void Hang()
    {
        m_horizontalMovement = 0;
        m_body.Velocity = Vector2.Zero;
        Weigh(0);
    }

    void Land()
    {
        EndJump();
        m_body.Velocity = Vector2.Zero;
        if (m_landEffect != null) Scene.Instantiate(m_landEffect, Object.Parent).Position = Object.Position;
        Begin(m_attacks[LandingAttack], Object.Parent!);
    }

    void EndJump()
    {
        m_jump.End();
        m_horizontalMovement = 0;
        m_fallDamageDealer.SetActive(false);
        Weigh(M_NORMAL_GRAVITY_SCALE);
    }

    protected override void OnFrozen()
    {
        base.OnFrozen();
        EndJump();
    }

    protected override void Dead()
    {
        EndJump();
        base.Dead();
    }
}
