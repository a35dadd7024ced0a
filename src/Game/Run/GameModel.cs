namespace Wickward.Game;

/// <summary>Health, mana and lives of the hero in this run.</summary>
public static class GameModel
{
    public static float m_hp, m_maxHP, m_mana, m_maxMana, m_armor, m_baseMaxHP, m_baseMaxMana;
    public static int m_totalLives;
    /// <summary>True once the exit is reached, when nothing can hurt the hero any more.</summary>
    public static bool m_isPlayerOnComplete;
    public static double immortalStartTime;
    public static float immortalDuration;
    public static bool canImmunity = true;
    /// <summary>True while gold can still buy a revival, once in a run.</summary>
    public static bool reviveByCoin = true;
    /// <summary>Gained mana that no text has shown yet.</summary>
    public static float untoldMana;
    public static DateTime levelStartTime;

    public static bool immortal => Time.Now - immortalStartTime < immortalDuration;

    /// <summary>Number of revivals that the popup after a death offers in a run.</summary>
    public static int MaxLives => RemoteConfig.GetValue<int>("NUM_SHOW_POPUP_REVIVE");

    public static void UpdateHP(float value) => UpdateSpecificHp(m_hp + value);

    public static void UpdateSpecificHp(float value)
    {
        var before = m_hp;
        m_hp = Math.Clamp(value, 0, m_maxHP);
        if (before < m_maxHP && m_hp == m_maxHP) GameController.UpdateFullHpState(true);
        else if (before == m_maxHP && m_hp < m_maxHP) GameController.UpdateFullHpState(false);
    }

    public static void UpdateMana(float value) => UpdateSpecificMana(m_mana + value);
    public static void UpdateSpecificMana(float value) => m_mana = Math.Clamp(value, 0, m_maxMana);
    public static void UpdateLive(int value) => UpdateSpecificLive(m_totalLives + value);
    public static void UpdateSpecificLive(int value) => m_totalLives = Math.Clamp(value, 0, Math.Max(MaxLives, 0));
}
