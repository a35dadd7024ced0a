namespace Wickward.Game;

/// <summary>An arrow that flies straight for a while, then sinks. At somebody below it sinks in time to come down where he stood.</summary>
public sealed class EnemyArrowProjectile : EnemyProjectile
{
    /// <summary>Seconds until it has its full weight.</summary>
    const float Sinking = 0.5f, Below = 1.5f;

    float m_fallGravityScale = 5, m_delayedActivationDistance = 8;
    [Live] float m_straight;

    public override void Init(Vector2 direction, float speed)
    {
        base.Init(direction, speed);
        m_straight = m_delayedActivationDistance - 1;
        if (!m_target.IsAlive()) return;
        var way = m_target.Position + Vector2.UnitY - Object.Position;
        if (way.Y >= -Below) return;
        var fall = SecondsToFall(-way.Y);
        m_straight = MathF.Abs(way.X) - speed * fall;
        if (m_straight >= 0) return;
        // At somebody right below it is sent off more gently.
        m_straight = 0;
        m_speed = Math.Max(MathF.Abs(way.X) / fall, 0.5f);
        m_rigidbody.Velocity = m_direction * m_speed;
    }

    float SecondsToFall(float height)
    {
        var (time, speed) = (0f, 0f);
        for (; height > 0 && time < 2; time += Time.Step)
        {
            speed += Physics.Gravity * Weight(time) * Time.Step;
            height -= speed * Time.Step;
        }
        return time;
    }

    float Weight(float time) => m_fallGravityScale * Math.Min(time / Sinking, 1);

    protected override void FixedUpdate()
    {
        if (m_speed == 0 || !m_start) return;
        if (m_straight > 0)
        {
            m_straight -= m_speed * Time.Step;
            m_rigidbody.Velocity = m_direction * m_speed;
        }
        else m_rigidbody.GravityScale = Math.Min(m_rigidbody.GravityScale + m_fallGravityScale * Time.Step / Sinking, m_fallGravityScale);
    }

    protected override void FollowTrajectory() => PointAlong(m_rigidbody.Velocity);
}
