namespace Wickward.Game;

/// <summary>The hero's spell, the second one that a talent may bring, and both as they were when the run was saved.</summary>
static class SpellModel
{
    const string KEY_CURRENT_SPELL_ID = "spell-key-current-spell-id", KEY_CURRENT_TALENT_SPELL_ID = "spell-key-current-talent-spell-id",
        KEY_LAST_SAVE_SPELL_ID = "spell-last-save-spell-id", KEY_LAST_SAVE_TALENT_SPELL_ID = "spell-last-save-talent-spell-id";

    public static SpellConfigObject config { get; private set; } = new();
    public static int m_currentSpellId { get; private set; }
    public static int m_currentTalentSpellId { get; private set; }

    public static void Init(SpellConfigObject configObject)
    {
        config = configObject;
        m_currentSpellId = Known(Store.GetInt(KEY_CURRENT_SPELL_ID));
        m_currentTalentSpellId = Known(Store.GetInt(KEY_CURRENT_TALENT_SPELL_ID));
    }

    /// <summary>Replaces a spell that this version does not have by spell 0.</summary>
    static int Known(int id) => config.GetSpellInfo(id) != null ? id : 0;

    public static void UpdateCurrentSpellId(int spellId)
    {
        m_currentSpellId = Known(spellId);
        SaveData();
    }

    public static void UpdateCurrentTalentSpellId(int spellId)
    {
        m_currentTalentSpellId = Known(spellId);
        SaveData();
    }

    static void SaveData()
    {
        Store.SetInt(KEY_CURRENT_SPELL_ID, m_currentSpellId);
        Store.SetInt(KEY_CURRENT_TALENT_SPELL_ID, m_currentTalentSpellId);
        Store.Save();
    }

    public static void SaveForRun()
    {
        Store.SetInt(KEY_LAST_SAVE_SPELL_ID, m_currentSpellId);
        Store.SetInt(KEY_LAST_SAVE_TALENT_SPELL_ID, m_currentTalentSpellId);
        Store.Save();
    }

    public static (int Spell, int TalentSpell) OfSavedRun => (Store.GetInt(KEY_LAST_SAVE_SPELL_ID), Store.GetInt(KEY_LAST_SAVE_TALENT_SPELL_ID));
}
