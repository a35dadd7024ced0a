namespace Wickward.Game;

/// <summary>A shot that follows its target in wide turns.</summary>
public sealed class EnemyFollowProjectile : EnemyProjectile
{
    float m_smoothTime = 0.5f;
    [Live] Vector2 m_currentDirection, m_turn;

    public override void Init(Vector2 direction, float speed)
    {
        base.Init(direction, speed);
        m_currentDirection = m_direction;
    }

    protected override void FixedUpdate()
    {
        if (!m_start) return;
        // Aimed at the hero's chest, not at his feet.
        if (m_target.IsAlive()) m_currentDirection = Aim.Unit(Aim.Smooth(m_currentDirection, Aim.Unit(m_target.Position + Vector2.UnitY - Object.Position), ref m_turn, m_smoothTime));
        m_rigidbody.Velocity = m_currentDirection * m_speed;
        Object.Rotation = Aim.Angle(m_currentDirection);
    }
}
