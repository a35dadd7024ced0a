namespace Wickward.Game;

/// <summary>Makes the hero strike harder for a moment after his talent.</summary>
public sealed class RelicReaperSpark : RelicObject
{
    float m_chargedDuration = 1.5f;

    protected override void Begin() => TalentController.fireTalentEvent += OnFireTalent;

    void OnFireTalent(int talentId)
    {
        StatusEffectBridge.ActivePlayerStatusEffect(StatusEffectBridge.STATUS_EFFECT_PLAYER_CHARGED_ID, m_chargedDuration, 1);
        Worked();
    }
}
