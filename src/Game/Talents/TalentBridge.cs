namespace Wickward.Game;

/// <summary>Talents for everybody else: the hero's own, how each is offered, and its part of a broken-off run.</summary>
public static partial class TalentBridge
{
    public static void Init(TalentConfigObject configObject)
    {
        TalentModel.Init(configObject);
        SceneNames.AddPopup(PopupType.TalentSwitch, static () => 1, inRun: true);
        StartGifts.Add("talent-", configObject.talentInfos.ConvertAll(static talent => talent.talentId), UpdateCurrentTalentId);
    }

    public static int GetCurrentTalentId() => TalentModel.m_currentTalentId;
    /// <summary>No talent of its own but a second spell.</summary>
    public const int SecondSpellTalent = TalentModel.SpellTalent;
    /// <summary>The hero carries a second spell in its place.</summary>
    public static bool IsSecondSpell => TalentModel.m_currentTalentId == TalentModel.SpellTalent;
    public static void UpdateCurrentTalentId(int talentId) => TalentController.UpdateCurrentTalentId(talentId);
    public static bool IsHasAvailableTalentToDrop() => TalentSwitchLogic.GetAvailableTalentPool().Count > 0;
    public static SkillUIInfo GetTalentUIInfo(int talentId) => TalentModel.config.GetTalentInfo(talentId)?.Ui ?? default;

    /// <summary>Every blow on a monster counts as much as it says.</summary>
    public static void ReduceTalentCooldownHit(float amount) => TalentController.reduceTalentCooldownHitEvent.Raise(amount);
    /// <summary>Every blow on the hero, also one that something else takes for him.</summary>
    public static void ReduceTalentCooldownGetHit(float amount) => TalentController.reduceTalentCooldownGetHitEvent.Raise(amount);

    public static void SaveAllTalentSaveData() => TalentModel.SaveForRun();
    public static void ApplyTalentSaveData() => UpdateCurrentTalentId(TalentModel.m_lastSaveTalentId);
}
