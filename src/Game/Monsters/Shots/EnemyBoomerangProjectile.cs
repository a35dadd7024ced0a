namespace Wickward.Game;

/// <summary>A shot that flies out, stands, and comes back.</summary>
public sealed class EnemyBoomerangProjectile : EnemyProjectile
{
    float m_slowDownDelayTime = 0.4f, m_slowDownDuration = 0.4f, m_stayDuration = 0.2f, m_returnDuration = 0.5f;
    Ease m_slowDownEase = Ease.OutQuad, m_returnEase = Ease.InQuad;
    [Live] Vector2 m_currentDirection;
    [Live] float m_time;

    public override void Init(Vector2 direction, float speed)
    {
        base.Init(direction, speed);
        m_currentDirection = direction;
    }

    protected override void FixedUpdate()
    {
        if (m_speed == 0 || !m_start) return;
        m_time += Time.Step;
        var slow = m_time - m_slowDownDelayTime;
        var back = slow - m_slowDownDuration - m_stayDuration;
        m_rigidbody.Velocity = m_speed * (back > 0 ? -m_direction * Share(m_returnEase, back / m_returnDuration)
            : m_currentDirection * (1 - Share(m_slowDownEase, slow / m_slowDownDuration)));
    }

    static float Share(Ease ease, float way) => Tweens.Evaluate(ease, Math.Clamp(way, 0, 1));
}
