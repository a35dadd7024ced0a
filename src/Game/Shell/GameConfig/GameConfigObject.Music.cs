namespace Wickward.Game;

/// <summary>Music for each place, and the seconds in which it changes: fade out first, then in.</summary>
public sealed partial class GameConfigObject
{
    public string homeMusic = "";
    public float m_enterGameTransition, m_enterGameFadeOut, m_exitGameTransition, m_exitGameFadeOut;
    /// <summary>Music of the worlds; further worlds begin again with the first.</summary>
    public List<string> m_backgroundMusic = [];
    public string bossMusic = "";
    public float m_bossStartMusicTransition, m_bossStartFadeOuTime, m_bossEndMusicTransition, m_bossEndFadeOutTime;

    public (float fadeOut, float fadeIn) EnterGameTransition => Pair(m_enterGameFadeOut, m_enterGameTransition);
    public (float fadeOut, float fadeIn) ExitGameTransition => Pair(m_exitGameFadeOut, m_exitGameTransition);
    public (float fadeOut, float fadeIn) BossStartTransition => Pair(m_bossStartFadeOuTime, m_bossStartMusicTransition);
    public (float fadeOut, float fadeIn) BossEndTransition => Pair(m_bossEndFadeOutTime, m_bossEndMusicTransition);

    public string GetBackgroundMusic(int worldIndex) => m_backgroundMusic[worldIndex % m_backgroundMusic.Count];

    static (float, float) Pair(float fadeOut, float whole) => (fadeOut, whole - fadeOut);
}
