namespace Wickward.Game;

/// <summary>A border between two seasons, or an area that has its own.</summary>
public class ObjectChangeBackground : HeroZone
{
    Season m_startSeason, m_endSeason;
    float m_fadeTime = 1;
    bool m_useArea;

    protected override void HeroEntered() => Change(m_useArea || Hero.Position.X > Object.Position.X ? m_startSeason : m_endSeason);

    protected override void HeroLeft()
    {
        if (m_useArea) Change(m_endSeason);
    }

    void Change(Season season)
    {
        if (LevelObjectTools.HeroPlays) GameController.ChangeBackground(season, m_fadeTime);
    }
}
