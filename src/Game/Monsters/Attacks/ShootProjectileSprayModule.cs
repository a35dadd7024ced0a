using System.Collections;

namespace Wickward.Game;

/// <summary>A stream of shots, none of them quite where it was aimed.</summary>
public sealed class ShootProjectileSprayModule : ShootProjectileBaseModule
{
    int m_sprayCount = 5;
    float m_sprayWaveDelay = 0.1f;
    /// <summary>Degrees from one edge to the other.</summary>
    float m_sprayAngle = 30;

    protected override void GetDirection(Vector2 baseDirection)
    {
        for (var i = 0; i < m_sprayCount; i++) m_directions.Add(Aim.Clockwise(baseDirection, Chance.Range(-m_sprayAngle / 2, m_sprayAngle / 2)));
    }

    protected override void LaunchProjectile()
    {
        base.LaunchProjectile();
        LaunchSeries(ISpray());
    }

    IEnumerator ISpray()
    {
        foreach (var direction in m_directions)
        {
            Launch(direction, m_moveSpeed, 0);
            yield return IWait(m_sprayWaveDelay);
        }
    }
}
