namespace Wickward.Game;

/// <summary>A spell that throws a fan of glass orbs, which come back from walls, and come back stronger.</summary>
public sealed class SpellMagic8BallView : SpellBaseView
{
    int m_rays = 3, m_totalAngleShoot = 45;
    float m_bulletSpeed = 15;
    Template m_magic8BallObject = null!;
    SceneObject m_spawnPos = null!;
    AttackHitbox m_attackArea = new() { radius = 0.7f };
    [Live] int m_flying;

    protected override void Fire()
    {
        m_flying = m_rays;
        var step = m_rays < 2 ? 0 : m_totalAngleShoot / (m_rays - 1f);
        // The middle one first, then by turns below and above.
        for (var i = 0; i < m_rays; i++) Shoot(step * ((i + 1) / 2) * (i % 2 == 0 ? 1 : -1));
    }

    void Shoot(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var orb = Send(m_magic8BallObject, Muzzle(m_spawnPos)).Need<SpellMagic8BallViewBallObject>();
        orb.InitBouncesWall((int)values[2]);
        orb.Fly(this, new Vector2(cos * direction, sin) * m_bulletSpeed);
    }

    public override void OnBulletHit(SpellBulletView bullet)
    {
        var orb = (SpellMagic8BallViewBallObject)bullet;
        if (orb.HitSomebody) OnAttack(orb.Object, m_attackArea, values[orb.HasBounced ? 1 : 0], orb.HasBounced);
        if (--m_flying == 0) Finish();
    }
}
