namespace Wickward.Game;

/// <summary>The short step forward of some blows. Edges, walls and enemies prevent it, and a running hero makes none.</summary>
public sealed partial class RLPlayerController
{
    /// <summary>Seconds of the step, and how far ahead there must be ground.</summary>
    const float LungeTime = 0.1f, LungeLook = 0.6f;

    float m_lunge;
    double m_lungeUntil;

    public void Lunge(float speed)
    {
        if (!m_stats.isGround || IsDashing || m_moveInput != MoveDirection.None) return;
        var ahead = m_physicBody.Position + new Vector2(LungeLook * FaceDirection, 0.5f);
        if (!Physics.Ray(ahead, -Vector2.UnitY, 1.2f, GameLayer.HeroGround).Hit || IsWallAt((MoveDirection)(int)FaceDirection)) return;
        if (Physics.AnyInBox(m_physicBody.Position + new Vector2(0.8f * FaceDirection, 1), new(0.8f, 1.2f), 0, m_monsterLayer.Bits)) return;
        (m_lunge, m_lungeUntil) = (speed * FaceDirection, Time.Now + LungeTime);
    }

    float LungeSpeed => Time.Now < m_lungeUntil && m_fighting ? m_lunge * (float)((m_lungeUntil - Time.Now) / LungeTime) : 0;
}
