namespace Wickward.Game;

/// <summary>The jump of the skeleton. Beside an attack it goes on in the legs alone.</summary>
public sealed partial class MonsterSkeleton
{
    /// <summary>Weight in the air, so light that there is time to see it come.</summary>
    const float JumpGravity = 2.4f;

    /// <summary>Speed upwards; 0 = it never jumps.</summary>
    float m_jumpForce = 17;
    /// <summary>Greatest distance of a landing.</summary>
    float m_jumpDistance = 4;
    Vector2 m_jumpCooldownRange = new(2.5f, 4.5f);
    SceneObject m_jumpAttackRange = null!;
    JumpAnimation[] m_jumpAnimation = [];

    [Live] JumpStages m_jump = null!;
    [Live] float m_jumpTimer, m_jumpCooldown;
    [Live] bool m_jumpAttacked;

    void CountJump()
    {
        if (!m_playerInRange || bodyState == State.Attacking || m_isKnockedBack || m_jumpForce == 0) return;
        m_jumpTimer += Time.Step;
        if (m_jumpTimer < m_jumpCooldown || !CheckGrounded()) return;
        m_jumpTimer = 0;
        m_jumpCooldown = Chance.Range(m_jumpCooldownRange.X, m_jumpCooldownRange.Y);
        m_jumpAttacked = false;
        Speed = 0;
        m_jump.Begin(m_jumpAnimation);
    }

    void StepJump()
    {
        if (!m_jump.Step()) return;
        if (m_jump.Stage == JumpStages.Rise) Leap();
        else if (m_jump.Stage == JumpStages.None) EndJump();
        else if (m_jump.Stage == JumpStages.Landing)
        {
            m_body.Velocity = Vector2.Zero;
            JumpAttack(null);
        }
    }

    void Leap()
    {
        Weigh(JumpGravity);
        var flight = 2 * m_jumpForce / (Physics.Gravity * JumpGravity);
        m_body.Velocity = new(SafeJump(Math.Clamp(HeroPlace.X - Object.Position.X, -m_jumpDistance, m_jumpDistance)) / flight, m_jumpForce);
        m_jumpAttackRange.SetActive(true);
    }

    void EndJump()
    {
        m_jump.End();
        Weigh(M_NORMAL_GRAVITY_SCALE);
        m_jumpAttackRange.SetActive(false);
        if (bodyState != State.Attacking && !m_isKnockedBack) Show(RestClip);
    }

    /// <summary>Strikes once in a jump: when the hero comes within its reach in the air, or when it lands.</summary>
    void JumpAttack(Collider? other)
    {
        if (m_jumpAttacked || isDead || bodyState == State.Attacking || !Strike()) return;
        m_jumpAttacked = true;
        m_jumpAttackRange.SetActive(false);
    }
}
