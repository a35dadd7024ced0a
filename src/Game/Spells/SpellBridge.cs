namespace Wickward.Game;

/// <summary>Spells for everybody else: the ones that the hero carries, how each is offered, and their part of a broken-off run.</summary>
public static partial class SpellBridge
{
    public static void Init(SpellConfigObject configObject)
    {
        SpellModel.Init(configObject);
        SceneNames.AddPopup(PopupType.SpellSwitch, static () => 1, inRun: true);
        StartGifts.Add("spell-", configObject.spellInfos.ConvertAll(static spell => spell.spellId), static spellId =>
        {
            ResearchBridge.FindOutFirstMoves();
            UpdateCurrentSpellId(spellId);
        });
    }

    /// <summary>The player has found out how.</summary>
    public static bool CanCast => ResearchBridge.IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockSpell);

    public static int GetCurrentSpellId() => SpellModel.m_currentSpellId;
    public static int GetCurrentTalentSpellId() => SpellModel.m_currentTalentSpellId;
    public static void UpdateCurrentSpellId(int spellId) => SpellController.UpdateCurrentSpellId(spellId);
    public static void UpdateCurrentTalentSpellId(int spellId) => SpellController.UpdateCurrentTalentSpellId(spellId);

    /// <summary>Each spell that the player has found out about, with its school.</summary>
    public static List<(int, int)> GetSpellPool() => SpellModel.config.GetSpellPool();
    public static SpellInfo? GetSpellInfo(int spellId) => SpellModel.config.GetSpellInfo(spellId);
    public static SkillUIInfo GetSpellUIInfo(int spellId) => SpellModel.config.GetSpellInfo(spellId)?.Ui ?? default;

    public static void SaveAllSpellSaveData() => SpellModel.SaveForRun();

    public static void ApplySpellSaveData()
    {
        var (spell, talentSpell) = SpellModel.OfSavedRun;
        UpdateCurrentSpellId(spell);
        UpdateCurrentTalentSpellId(talentSpell);
    }
}
