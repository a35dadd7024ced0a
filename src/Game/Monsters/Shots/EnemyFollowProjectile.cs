namespace Wickward.Game;

/// <summary>A shot that follows its target in wide turns.</summary>
public sealed class EnemyFollowProjectile : EnemyProjectile
{
    const float Bud = 0.3f;

    float m_smoothTime = 0.5f;
    /// <summary>Seconds in which it grows and hurts nobody, so that a hero beside the shooter sees it coming, too.</summary>
    float m_growSeconds;
    [Live] Vector2 m_currentDirection, m_turn;
    [Live] float m_age;

    public override void Init(Vector2 direction, float speed)
    {
        base.Init(direction, speed);
        m_currentDirection = m_direction;
        if (m_growSeconds > 0) Grow();
    }

    void Grow()
    {
        m_age += Time.Step;
        Object.LocalScale = new(float.Lerp(Bud, 1, Math.Min(m_age / m_growSeconds, 1)));
        Object.Need<STObjectDealDamage>().Enabled = m_age >= m_growSeconds;
    }

    protected override void FixedUpdate()
    {
        if (!m_start) return;
        if (m_age < m_growSeconds) Grow();
        // Aimed at the hero's chest, not at his feet.
        if (m_target.IsAlive()) m_currentDirection = Aim.Unit(Aim.Smooth(m_currentDirection, Aim.Unit(m_target.Position + Vector2.UnitY - Object.Position), ref m_turn, m_smoothTime));
        m_rigidbody.Velocity = m_currentDirection * m_speed;
        Object.Rotation = Aim.Angle(m_currentDirection);
    }
}
