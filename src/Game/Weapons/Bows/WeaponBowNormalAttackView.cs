namespace Wickward.Game;

/// <summary>A bow of quick arrows: every few of them one is certain, and sometimes one brings a spell along.</summary>
public sealed class WeaponBowNormalAttackView : WeaponBowView
{
    /// <summary>Spells that an arrow may bring along; only such as end by themselves.</summary>
    int[] m_spellToCastInfos = [];

    protected override (float mul, float add) bulletModifierSpeed => (Share("BulletSpeed"), Plain("BulletSpeed"));

    protected override void RangedAttack()
    {
        base.RangedAttack();
        if (m_spellToCastInfos.Length > 0 && Chance.Roll(Plain("ChanceToCastSpellOnAttack"))) SpellController.FireSpell(Chance.Pick(m_spellToCastInfos));
    }

    protected override RangeAttackInfo GetBulletAttackInfo()
    {
        var info = base.GetBulletAttackInfo();
        info.isCertain = CountDown();
        return info;
    }

    /// <summary>Counts an arrow; true for the certain one, the last of each count.</summary>
    bool CountDown()
    {
        var hits = (int)Plain("CriticalOnSpecificHit");
        if (hits <= 0) return false;
        var left = WeaponBowController.RemainingHitToCritical;
        // Nothing counted yet, the last one just flown, or counted by a worse piece.
        left = left <= 0 || left > hits ? hits - 1 : left - 1;
        WeaponBowController.UpdateRemainingHitToCritical(left);
        return left == 0;
    }
}
