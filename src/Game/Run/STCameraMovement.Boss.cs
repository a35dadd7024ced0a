namespace Wickward.Game;

/// <summary>Whoever fights a boss sees him: nothing may strike from outside the picture.</summary>
public sealed partial class STCameraMovement
{
    const float LeanTime = 0.8f;
    /// <summary>Of half the height of the picture: so far from its middle the hero may get.</summary>
    const float MostLean = 0.95f;

    readonly List<BossBehavior> m_bosses = [];
    float m_lean, m_leanVelocity;

    void OnBossAppear()
    {
        m_bosses.Clear();
        Scene.All(m_bosses);
    }

    /// <summary>The picture stands half way to the boss, or to the middle between several.</summary>
    float Lean(float heroX)
    {
        var (sum, count) = (0f, 0);
        foreach (var boss in m_bosses)
        {
            if (!boss.IsAlive() || !boss.IsFighting) continue;
            sum += boss.Object.Position.X - heroX;
            count++;
        }
        var most = MostLean * m_camera.HalfHeight;
        return m_lean = Approach(m_lean, count == 0 ? 0 : Math.Clamp(sum / count / 2, -most, most), ref m_leanVelocity, LeanTime);
    }
}
