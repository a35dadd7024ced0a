namespace Wickward.Game;

/// <summary>An attack that throws at the place where the hero stands. From there on the thing falls by itself.</summary>
public sealed class ShootProjectileArcModule : ShootProjectileModule
{
    /// <summary>Least distance at which a throw lands.</summary>
    float m_minAttackRange = 2;
    /// <summary>Highest point of the way, above its end.</summary>
    float m_maxBulletHeight = 3;
    bool m_useStaticTarget;
    SceneObject? m_staticTarget;

    protected override void GetDirection(Vector2 baseDirection)
    {
        if (m_useStaticTarget) m_target = m_staticTarget;
        var from = m_launchOrigin.Position;
        var to = m_target.IsAlive() ? m_target.Position.X : from.X;
        if (MathF.Abs(Object.Position.X - to) < m_minAttackRange) to = from.X + baseDirection.X * m_minAttackRange;
        var way = Aim.Throw(from, new(to, from.Y), m_maxBulletHeight);
        if (!m_useRadial)
        {
            m_directions.Add(way);
            return;
        }
        var step = Aim.Step(m_totalAngle, m_radialCount);
        for (var i = 0; i < m_radialCount; i++) m_directions.Add(Aim.Clockwise(way, step * i - m_totalAngle / 2));
    }

    protected override void Launch(Vector2 direction, float speed, int wave) => Throw(direction);
}
