namespace Wickward.Game;

/// <summary>Flies straight for a while, then sinks.</summary>
public class EnemyArrowProjectile : EnemyProjectile
{
    float m_fallGravityScale = 5, m_delayedActivationDistance = 8;
    [Live] bool m_applyForce;

    public override void Init(Vector2 direction, float speed)
    {
        base.Init(direction, speed);
        m_applyForce = true;
    }

    protected override void FixedUpdate()
    {
        if (m_speed == 0 || !m_start || !m_applyForce) return;
        m_rigidbody.Velocity = m_direction * m_speed;
        if (Vector2.Distance(Object.Position, m_startPos) < m_delayedActivationDistance - 1) return;
        m_applyForce = false;
        Tweens.Value(m_rigidbody.GravityScale, m_fallGravityScale, 0.5f, scale => m_rigidbody.GravityScale = scale).SetTarget(Object);
    }

    protected override void FollowTrajectory() => PointAlong(m_rigidbody.Velocity);
}
