namespace Wickward.Game;

/// <summary>The hero's talent, and what a saved run keeps of it.</summary>
static class TalentModel
{
    /// <summary>The talent that is a second spell.</summary>
    public const int SpellTalent = 1;

    const string KEY_CURRENT_TALENT_ID = "talent-key-current-talent-id", KEY_LAST_SAVE_TALENT_ID = "talent-last-save-talent-id",
        KEY_LAST_SAVE_TALENT_COOLDOWN_REMAINING_VALUE = "talent-last-save-cooldown-remaining-value";

    public static TalentConfigObject config { get; private set; } = new();
    public static int m_currentTalentId { get; private set; }

    public static void Init(TalentConfigObject configObject)
    {
        config = configObject;
        m_currentTalentId = Known(Store.GetInt(KEY_CURRENT_TALENT_ID));
    }

    /// <summary>Replaces a talent that this version does not have by talent 0.</summary>
    static int Known(int id) => config.GetTalentInfo(id) != null ? id : 0;

    public static void UpdateCurrentTalentId(int talentId)
    {
        m_currentTalentId = Known(talentId);
        Store.SetInt(KEY_CURRENT_TALENT_ID, m_currentTalentId);
        Store.Save();
    }

    public static int m_lastSaveTalentId => Store.GetInt(KEY_LAST_SAVE_TALENT_ID);
    /// <summary>Blows that were still missing for the next use.</summary>
    public static int m_lastSaveTalentCooldownRemainingValue => Store.GetInt(KEY_LAST_SAVE_TALENT_COOLDOWN_REMAINING_VALUE);

    public static void SaveForRun()
    {
        Store.SetInt(KEY_LAST_SAVE_TALENT_ID, m_currentTalentId);
        Store.Save();
    }

    public static void UpdateLastSaveTalentCooldownRemainingValue(int value)
    {
        Store.SetInt(KEY_LAST_SAVE_TALENT_COOLDOWN_REMAINING_VALUE, Math.Max(value, 0));
        Store.Save();
    }
}
