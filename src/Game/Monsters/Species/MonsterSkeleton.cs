namespace Wickward.Game;

/// <summary>Walks, strikes to its own beat, and jumps at the hero: once in a jump it strikes, in the air or as it lands.</summary>
public sealed class MonsterSkeleton : MonsterSword
{
    const int TakeOff = 0, Rise = 1, Turn = 2, Fall = 3, Landing = 4;

    float m_attackCooldownDuration = 2.4f;
    /// <summary>Speed upwards; 0 = it never jumps.</summary>
    float m_jumpForce = 16;
    Vector2 m_jumpCooldownRange = new(2.5f, 4.5f);
    SceneObject m_jumpAttackRange = null!;
    JumpAnimation[] m_jumpAnimation = [];

    [Live] float m_attackTimer, m_jumpTimer, m_jumpCooldown, m_stageLeft;
    [Live] int m_jumpStage = -1;
    [Live] bool m_jumpMix, m_jumpAttacked;

    bool Jumps => m_jumpStage >= 0;

    protected override void UpdateStats(float attackScaling, float hpScaling)
    {
        base.UpdateStats(attackScaling, hpScaling);
        m_attackTimer = m_attackCooldownDuration - GetFirstAttackCooldown();
        m_jumpCooldown = Chance.Range(m_jumpCooldownRange.X, m_jumpCooldownRange.Y);
        m_jumpAttackRange.SetActive(false);
    }

    protected override void FixedUpdate()
    {
        if (isDead || !startBehaviour) return;
        if (m_isKnockedBack)
        {
            if (Jumps) EndJump();
            return;
        }
        if (Jumps)
        {
            StepJump();
            return;
        }
        base.FixedUpdate();
        if (!m_playerInRange || bodyState == State.Attacking || m_jumpForce == 0) return;
        m_jumpTimer += Time.Step;
        if (m_jumpTimer >= m_jumpCooldown && CheckGrounded()) Jump();
    }

    protected override void TryAttack()
    {
        if (!m_playerInRange) return;
        m_attackTimer += Time.Step * (1 + m_attackRateBonus);
        if (m_attackTimer >= m_attackCooldownDuration && m_playerInMeleeRange) Strike();
    }

    void Strike()
    {
        m_attackTimer = 0;
        UpdateDirection();
        m_jumpMix = Jumps;
        DrawAttack();
        if (Jumps) PlayJumpAnimation();
    }

    void Jump()
    {
        EndWander();
        m_jumpTimer = 0;
        m_jumpCooldown = Chance.Range(m_jumpCooldownRange.X, m_jumpCooldownRange.Y);
        m_jumpAttacked = false;
        UpdateDirection();
        m_body.Velocity = new(Math.Clamp(HeroPlace.X - Object.Position.X, -m_moveSpeed * 2, m_moveSpeed * 2), m_jumpForce);
        m_jumpAttackRange.SetActive(true);
        Enter(TakeOff);
    }

    /// <summary>Stages end with their clips; by time, since a hit may take a clip away.</summary>
    void StepJump()
    {
        m_stageLeft -= Time.Step;
        if (m_jumpStage <= Rise && m_body.Velocity.Y <= 0.1f) Enter(Turn);
        else if (m_jumpStage == TakeOff && m_stageLeft <= 0) Enter(Rise);
        else if (m_jumpStage == Turn && m_stageLeft <= 0) Enter(Fall);
        else if (m_jumpStage == Fall && CheckGrounded())
        {
            m_body.Velocity = Vector2.Zero;
            Enter(Landing);
            JumpAttack(null);
        }
        else if (m_jumpStage == Landing && m_stageLeft <= 0) EndJump();
    }

    void Enter(int stage)
    {
        m_jumpStage = stage;
        m_stageLeft = skeleton!.Duration(m_jumpAnimation[stage].jumpAnimation);
        PlayJumpAnimation();
    }

    /// <summary>Beside an attack the jump goes on in the legs alone.</summary>
    void PlayJumpAnimation()
    {
        var stage = m_jumpAnimation[m_jumpStage];
        var track = m_jumpMix ? 1 : 0;
        var time = skeleton!.Current(1 - track) is { } old && stage.IsMixing(old.Clip) ? old.Time : 0;
        if (!m_jumpMix) skeleton.Clear(1);
        skeleton.Play(stage.GetAnim(m_jumpMix), stage.loop, track).Time = time;
    }

    void EndJump()
    {
        m_jumpStage = -1;
        m_jumpAttackRange.SetActive(false);
        skeleton!.Clear(1);
        if (bodyState != State.Attacking) Show(m_playerInRange ? m_animIdle : m_animWalk);
    }

    /// <summary>The hero came into its reach in mid-air, or it lands.</summary>
    void JumpAttack(Collider? other)
    {
        if (m_jumpAttacked || isDead || bodyState == State.Attacking) return;
        m_jumpAttacked = true;
        m_jumpAttackRange.SetActive(false);
        Strike();
    }

    protected override void AttackComplete()
    {
        m_jumpMix = false;
        base.AttackComplete();
        if (Jumps && !isDead) PlayJumpAnimation();
    }

    /// <summary>Thrown up by springs.</summary>
    void OnBounce(Vector2 velocity) => m_body.Velocity = velocity;
}
