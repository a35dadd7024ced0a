using System.Collections;

namespace Wickward.Game;

/// <summary>Throws at fixed places, one after another, wherever the hero is.</summary>
public sealed class ShootProjectileStaticArcModule : ShootProjectileBaseModule
{
    /// <summary>Seconds after each throw, and after each round of them.</summary>
    float m_shootDelay = 0.3f, m_barrageWaveDelay = 0.5f;
    ShootTarget[] m_targets = [];
    bool m_useBarrage;
    int m_barrageCount = 2;

    protected override void GetDirection(Vector2 baseDirection)
    {
        foreach (var place in m_targets) m_directions.Add(Aim.Throw(m_launchOrigin.Position, place.target.Position, place.height));
    }

    protected override void LaunchProjectile()
    {
        base.LaunchProjectile();
        LaunchSeries(ILaunchArc());
    }

    IEnumerator ILaunchArc()
    {
        for (var wave = 0; wave < (m_useBarrage ? m_barrageCount : 1); wave++)
        {
            foreach (var direction in m_directions)
            {
                Throw(direction);
                yield return IWait(m_shootDelay);
            }
            if (m_useBarrage) yield return IWait(m_barrageWaveDelay);
        }
    }
}
