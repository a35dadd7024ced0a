namespace Wickward.Game;

/// <summary>After his talent the hero strikes harder for a moment.</summary>
public sealed class RelicReaperSpark : RelicObject
{
    float m_chargedDuration = 1.5f;

    protected override void Begin() => TalentController.fireTalentEvent += OnFireTalent;

    void OnFireTalent(int talentId)
    {
        ModuleBridge.ActivePlayerStatusEffect(ModuleBridge.STATUS_EFFECT_PLAYER_CHARGED_ID, m_chargedDuration, 1);
        Worked();
    }
}
