namespace Wickward.Game;

/// <summary>
/// Its jump in five stages. They end with their clips, but by the clock: a hit may take a clip away. Beside an attack the jump goes on
/// in the legs alone.
/// </summary>
public sealed partial class MonsterSkeleton
{
    const int TakeOff = 0, Rise = 1, Turn = 2, Fall = 3, Landing = 4;
    /// <summary>Lighter in the air, so that there is time to see it come.</summary>
    const float JumpGravity = 2.4f;

    /// <summary>Speed upwards; 0 = it never jumps.</summary>
    float m_jumpForce = 17;
    /// <summary>Furthest landing.</summary>
    float m_jumpDistance = 4;
    Vector2 m_jumpCooldownRange = new(2.5f, 4.5f);
    SceneObject m_jumpAttackRange = null!;
    JumpAnimation[] m_jumpAnimation = [];

    [Live] float m_jumpTimer, m_jumpCooldown, m_stageLeft;
    [Live] int m_jumpStage = -1;
    /// <summary>An attack has the upper body.</summary>
    [Live] bool m_jumpMix;
    [Live] bool m_jumpAttacked;

    bool Jumps => m_jumpStage >= 0;

    void CountJump()
    {
        if (!m_playerInRange || bodyState == State.Attacking || m_isKnockedBack || m_jumpForce == 0) return;
        m_jumpTimer += Time.Step;
        if (m_jumpTimer < m_jumpCooldown || !CheckGrounded()) return;
        m_jumpTimer = 0;
        m_jumpCooldown = Chance.Range(m_jumpCooldownRange.X, m_jumpCooldownRange.Y);
        Jump();
    }

    void Jump()
    {
        m_jumpAttacked = false;
        m_body.GravityScale = m_gravity = JumpGravity;
        var flight = 2 * m_jumpForce / (Physics.Gravity * JumpGravity);
        var way = Math.Clamp(HeroPlace.X - Object.Position.X, -m_jumpDistance, m_jumpDistance);
        // Never into a pit.
        if (!Physics.Ray(Object.Position + new Vector2(way, 1), -Vector2.UnitY, 5, GameLayer.MonsterGround).Hit) way = 0;
        m_body.Velocity = new(way / flight, m_jumpForce);
        m_jumpAttackRange.SetActive(true);
        Enter(TakeOff);
    }

    void StepJump()
    {
        m_stageLeft -= Time.Step;
        if (m_jumpStage <= Rise && m_body.Velocity.Y <= 0.1f) Enter(Turn);
        else if (m_jumpStage == TakeOff && m_stageLeft <= 0) Enter(Rise);
        else if (m_jumpStage == Turn && m_stageLeft <= 0) Enter(Fall);
        else if (m_jumpStage >= Turn && m_jumpStage <= Fall && CheckGrounded())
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

    void PlayJumpAnimation()
    {
        var stage = m_jumpAnimation[m_jumpStage];
        var track = m_jumpMix ? 1 : 0;
        var time = skeleton!.Current(1 - track) is { } other && stage.IsMixing(other.Clip) ? other.Time : 0;
        if (!m_jumpMix) skeleton.Empty(1);
        skeleton.Play(stage.GetAnim(m_jumpMix), stage.loop, track).Time = time;
    }

    void EndJump()
    {
        m_jumpStage = -1;
        m_gravity = M_NORMAL_GRAVITY_SCALE;
        m_body.GravityScale = m_gravity;
        m_jumpAttackRange.SetActive(false);
        skeleton!.Empty(1);
        if (bodyState != State.Attacking && !m_isKnockedBack) Show(RestClip);
    }

    /// <summary>The hero came within its reach in the air, or it lands.</summary>
    void JumpAttack(Collider? other)
    {
        if (m_jumpAttacked || isDead || bodyState == State.Attacking || !Strike()) return;
        m_jumpAttacked = true;
        m_jumpAttackRange.SetActive(false);
    }

    /// <summary>Thrown up by springs.</summary>
    void OnBounce(Vector2 velocity) => m_body.Velocity = velocity;
}
