namespace Wickward.Game;

/// <summary>A border between two seasons, or an area that has its own.</summary>
public sealed class ObjectChangeBackground : Component
{
    Season m_startSeason, m_endSeason;
    float m_fadeTime = 1;
    bool m_useArea;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsHero()) return;
        var back = m_useArea || other.Object.Position.X > Object.Position.X;
        GameController.ChangeBackground(back ? m_startSeason : m_endSeason, m_fadeTime);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (m_useArea && other.IsHero()) GameController.ChangeBackground(m_endSeason, m_fadeTime);
    }
}
