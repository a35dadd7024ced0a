namespace Wickward.Game;

/// <summary>Whoever fights a boss sees him: nothing may strike from outside the picture.</summary>
public sealed partial class STCameraMovement
{
    const float LeanTime = 0.8f;
    /// <summary>Of half the height of the picture: so far from its middle the hero may get.</summary>
    const float MostLean = 0.95f;

    /// <summary>Smallest share of the usual picture, and seconds of the way there.</summary>
    const float Nearest = 0.85f, NearTime = 2;
    /// <summary>Largest share, while several fight: each of them is to be seen.</summary>
    const float Widest = 1.3f;

    readonly List<BossBehavior> m_bosses = [];
    float m_lean, m_leanVelocity, m_near = 1, m_nearVelocity;

    void OnBossAppear()
    {
        m_bosses.Clear();
        Scene.All(m_bosses);
    }

    /// <summary>The closer he and the boss are together, the nearer the picture comes to both. Further apart they get what the room wants.</summary>
    void ComeNear(Vector2 hero)
    {
        var (widest, highest) = (0f, 0f);
        var (middle, count) = Middle(hero.X);
        foreach (var boss in m_bosses)
        {
            if (!boss.IsAlive() || !boss.IsFighting) continue;
            widest = Math.Max(widest, MathF.Abs(boss.Object.Position.X - hero.X - middle) + boss.RoomToSee.X);
            highest = Math.Max(highest, boss.RoomToSee.Y);
        }
        // Over his feet more is seen than below them.
        var needed = Math.Max(widest * Camera.View.Y / Camera.View.X, highest / (1 + m_baseOffset.Y / m_baseSize));
        m_near = Approach(m_near, highest == 0 ? 1 : Math.Min(Math.Max(needed, Nearest * m_baseSize) / m_size, count > 1 ? Widest : 1), ref m_nearVelocity, NearTime);
        m_camera.HalfHeight = m_size * m_near;
        m_camera.Offset = m_offset * m_near;
    }

    /// <summary>Half way from the hero to the boss, or to the middle between several; and how many fight.</summary>
    (float Way, int Count) Middle(float heroX)
    {
        var (sum, count) = (0f, 0);
        foreach (var boss in m_bosses)
        {
            if (!boss.IsAlive() || !boss.IsFighting) continue;
            sum += boss.Object.Position.X - heroX;
            count++;
        }
        return (count == 0 ? 0 : sum / count / 2, count);
    }

    /// <summary>How far the picture stands to one side of the hero.</summary>
    float Lean(float heroX)
    {
        var most = MostLean * m_camera.HalfHeight;
        return m_lean = Approach(m_lean, Math.Clamp(Middle(heroX).Way, -most, most), ref m_leanVelocity, LeanTime);
    }
}
