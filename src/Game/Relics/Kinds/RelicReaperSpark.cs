namespace Wickward.Game;

/// <summary>After his talent the hero strikes harder for a moment.</summary>
public sealed class RelicReaperSpark : RelicObject
{
    float m_chargedDuration = 1.5f;

    protected override void Begin() => TalentController.fireTalentEvent += OnFireTalent;

    void OnFireTalent(int talentId)
    {
        StatusEffectBridge.ActivePlayerStatusEffect(0, m_chargedDuration, 1);
        Worked();
    }
}
