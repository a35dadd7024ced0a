namespace Wickward.Game;

/// <summary>Health, mana and lives of the hero in this run.</summary>
public static partial class GameModel
{
    public static float m_hp, m_maxHP, m_mana, m_maxMana, m_armor, m_baseMaxHP, m_baseMaxMana;
    public static int m_totalLives;
    public static bool m_isPlayerOnComplete;
    public static double immortalStartTime;
    public static float immortalDuration;
    public static bool canImmunity = true;
    public static bool reviveByCoin = true;
    public static DateTime levelStartTime;

    public static bool immortal => Time.Now - immortalStartTime < immortalDuration;
}
