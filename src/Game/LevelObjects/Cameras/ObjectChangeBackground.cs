namespace Wickward.Game;

/// <summary>A border between two seasons, or an area that has its own.</summary>
public sealed class ObjectChangeBackground : HeroZone
{
    Season m_startSeason, m_endSeason;
    float m_fadeTime = 1;
    bool m_useArea;

    protected override void HeroEntered()
    {
        var back = m_useArea || Hero.Position.X > Object.Position.X;
        GameController.ChangeBackground(back ? m_startSeason : m_endSeason, m_fadeTime);
    }

    protected override void HeroLeft()
    {
        if (m_useArea) GameController.ChangeBackground(m_endSeason, m_fadeTime);
    }
}
