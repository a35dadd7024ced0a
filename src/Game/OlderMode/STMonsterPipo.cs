namespace Wickward.Game;

/// <summary>Stops at intervals and throws a handful of letters at the ceiling, which rain down around it, wherever the hero is.</summary>
public sealed class STMonsterPipo : OldGunner
{
    int m_numberOfBullet = 3;
    float m_bulletSpeed = 15;
    /// <summary>Degrees between the outermost directions.</summary>
    float m_shootAngle = 45;

    protected override string WalkClip => "run";

    protected override void Awake()
    {
        base.Awake();
        m_attackTimer = m_attackDuration;
    }

    protected override void Fire()
    {
        for (var i = 0; i < m_numberOfBullet; i++)
        {
            var way = Aim.Clockwise(Vector2.UnitY, Chance.Range(-m_shootAngle / 2, m_shootAngle / 2));
            Shoot(m_bullet, m_shotPoint.Position, way, 0, m_bulletDamage).Object.Need<Body>().Velocity = way * m_bulletSpeed;
        }
    }
}
