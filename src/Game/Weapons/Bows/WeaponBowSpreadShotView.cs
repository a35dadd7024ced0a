namespace Wickward.Game;

/// <summary>A bow of many arrows: the first flies at the target, the others fan out above it. Good pieces have a longer perfect moment.</summary>
public sealed class WeaponBowSpreadShotView : WeaponBowView
{
    protected override Vector2 PerfectDurationRange
    {
        get
        {
            var range = m_perfectDurationRange;
            return new(range.X, range.X + (range.Y - range.X) * (1 + Share("PerfectChargeWindow")) + Plain("PerfectChargeWindow"));
        }
    }

    protected override void SpawnBullet()
    {
        base.SpawnBullet();
        for (var i = 1; i < (int)Plain("SpreadAmount"); i++)
        {
            var info = GetBulletAttackInfo();
            info.damageModifier *= Share("SpreadArrow");
            SpawnBulletObject(info, Plain("SpreadAngle") * i);
        }
    }
}
