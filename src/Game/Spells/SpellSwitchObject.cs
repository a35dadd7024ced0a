namespace Wickward.Game;

/// <summary>A stand with a spell.</summary>
public sealed class SpellSwitchObject : ObjectSwitchItemBase
{
    int m_forceSpell = -1;

    protected override bool HasAnyUse => SpellBridge.CanCast;

    protected override void InitInfo()
    {
        var spell = isForceOption && m_forceSpell >= 0 ? m_forceSpell : GetRandomSpellId();
        Offer(spell, SpellBridge.GetSpellUIInfo(spell).icon);
    }

    /// <summary>A random spell that he does not carry yet.</summary>
    static int GetRandomSpellId()
    {
        var pool = SpellModel.config.SpellInfos.FindAll(static spell =>
            spell.spellId != SpellModel.m_currentSpellId && !(TalentBridge.IsSecondSpell && spell.spellId == SpellModel.m_currentTalentSpellId));
        return pool.Count > 0 ? Chance.Pick(pool).spellId : 0;
    }

    protected override void ClaimReward()
    {
        base.ClaimReward();
        MainController.OpenPopup(PopupType.SpellSwitch, targetItemId);
    }
}
