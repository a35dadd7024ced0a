namespace Wickward.Game;

/// <summary>Spells for other features: the ones that the hero carries, how each is offered, and what a saved run keeps of them.</summary>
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

    /// <summary>Whether the player has learned to cast spells.</summary>
    public static bool CanCast => ResearchBridge.IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockSpell);

    public static int GetCurrentSpellId() => SpellModel.m_currentSpellId;
    /// <summary>The second spell, which one talent brings in place of its own power.</summary>
    public static int GetCurrentTalentSpellId() => SpellModel.m_currentTalentSpellId;
    public static void UpdateCurrentSpellId(int spellId) => SpellController.UpdateCurrentSpellId(spellId);
    public static void UpdateCurrentTalentSpellId(int spellId) => SpellController.UpdateCurrentTalentSpellId(spellId);

    /// <summary>Each spell that the player has found out about, with its school.</summary>
    public static List<(int, int)> GetSpellPool() => SpellModel.config.GetSpellPool();
    public static SpellInfo? GetSpellInfo(int spellId) => SpellModel.config.GetSpellInfo(spellId);
    public static SkillUIInfo GetSpellUIInfo(int spellId) => SpellModel.config.GetSpellInfo(spellId)?.Ui ?? default;

    /// <summary>Saves the hero's spells with the run.</summary>
    public static void SaveAllSpellSaveData() => SpellModel.SaveForRun();

    /// <summary>Gives the saved spells back when a run goes on.</summary>
    public static void ApplySpellSaveData()
    {
        var (spell, talentSpell) = SpellModel.OfSavedRun;
        UpdateCurrentSpellId(spell);
        UpdateCurrentTalentSpellId(talentSpell);
    }
}
