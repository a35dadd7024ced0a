namespace Wickward.Game;

/// <summary>A bow of quick arrows: every few of them one is certain, and sometimes one brings a spell along.</summary>
public sealed class WeaponBowNormalAttackView : WeaponBowView
{
    /// <summary>Spells that an arrow may bring along; only such as end by themselves.</summary>
    int[] m_spellToCastInfos = [];

    int EachCertain => (int)Plain("CriticalOnSpecificHit");
    /// <summary>Whatever lands after the last arrow of a count is critical for certain; of hits that would be critical anyway half become more than that.</summary>
    protected override float CritChance => EachCertain > 0 && WeaponBowController.RemainingHitToCritical == 0 ? 1 : base.CritChance;
    protected override (float mul, float add) bulletModifierSpeed => (Share("BulletSpeed"), Plain("BulletSpeed"));

    protected override void RangedAttack()
    {
        base.RangedAttack();
        CountDown();
        if (m_spellToCastInfos.Length > 0 && Chance.Roll(Plain("ChanceToCastSpellOnAttack"))) SpellController.FireSpell(Chance.Pick(m_spellToCastInfos));
    }

    /// <summary>Counts an arrow; the last of each count is the certain one.</summary>
    void CountDown()
    {
        if (EachCertain <= 0) return;
        var left = WeaponBowController.RemainingHitToCritical;
        // Nothing counted yet, the last one just flown, or counted by a worse piece.
        WeaponBowController.UpdateRemainingHitToCritical(left <= 0 || left > EachCertain ? EachCertain - 1 : left - 1);
    }
}
