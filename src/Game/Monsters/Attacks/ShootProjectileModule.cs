using System.Collections;

namespace Wickward.Game;

/// <summary>Single shots, fans, rings and waves of them.</summary>
public class ShootProjectileModule : ShootProjectileBaseModule
{
    protected bool m_useRadial;
    /// <summary>Lays the fan around the direction of the attack; otherwise it begins straight up.</summary>
    bool m_useTargetDirection = true;
    bool m_counterClockwise, m_randomDirection, m_customRadial;
    /// <summary>Degrees from each shot to the next.</summary>
    float[] m_customRadialAngles = [];
    protected int m_radialCount = 3;
    protected float m_totalAngle = 40;
    float m_startOffset;
    bool m_randomOffset;
    Vector2 m_offsetRange;
    bool m_useBarrage;
    int m_barrageCount = 1;
    float m_barrageWaveDelay = 0.3f;
    bool m_useSpeedVariation;
    float[] m_speedVariations = [];

    protected override void GetDirection(Vector2 baseDirection)
    {
        if (!m_useRadial)
        {
            m_directions.Add(baseDirection);
            return;
        }
        var offset = m_randomOffset ? Chance.Range(m_offsetRange.X, m_offsetRange.Y) : m_startOffset;
        // Looking left mirrors the fan.
        var side = baseDirection.X >= 0 ? 1 : -1;
        var start = m_useTargetDirection ? Aim.Clockwise(baseDirection, side * (offset - m_totalAngle / 2)) : Aim.Clockwise(Vector2.UnitY, offset);
        var step = Aim.Step(m_totalAngle, m_radialCount) * (m_counterClockwise ? -1 : 1);
        for (var i = 0; i < m_radialCount; i++)
            m_directions.Add(Aim.Clockwise(start, m_randomDirection ? Chance.Range(0, m_totalAngle) : side * (m_customRadial ? GetCustomRadialAngle(i) : step * i)));
    }

    protected float GetCustomRadialAngle(int index)
    {
        var sum = 0f;
        for (var i = 0; i < index && i < m_customRadialAngles.Length; i++) sum += m_customRadialAngles[i];
        return sum;
    }

    protected override void LaunchProjectile()
    {
        base.LaunchProjectile();
        if (m_useBarrage)
        {
            LaunchSeries(ILaunchBarrage());
            return;
        }
        for (var i = 0; i < m_directions.Count; i++) Launch(m_directions[i], Speed(i), 0);
        if (!m_useAttackEvent || !m_useAnimation) Recover();
    }

    float Speed(int i) => m_useSpeedVariation && m_speedVariations.Length > 0 ? m_speedVariations[i % m_speedVariations.Length] : m_moveSpeed;

    IEnumerator ILaunchBarrage()
    {
        for (var wave = 0; wave < m_barrageCount; wave++)
        {
            if (m_randomOffset && wave > 0)
            {
                m_directions.Clear();
                GetDirection(m_direction);
            }
            foreach (var direction in m_directions) Launch(direction, Speed(wave), wave);
            yield return IWait(m_barrageWaveDelay);
        }
    }
}
