namespace Wickward.Game;

/// <summary>A bow for the perfect moment: an arrow let go then is stronger, opens armour, and at last explodes where it ends.</summary>
public sealed class WeaponBowChargeAttackView : WeaponBowView
{
    PerkSkillBaseView m_arrowExplosionSkill = null!;

    protected override RangeAttackInfo GetBulletAttackInfo()
    {
        var info = base.GetBulletAttackInfo();
        if (!m_isPerfectRelease) return info;
        info.damageModifier *= 1 + Share("ChargeAttackBonus");
        if (Has("PerfectChargeExplosionDmg")) info.onHitCallback = Explode;
        return info;
    }

    protected override WeaponStatusEffectInfo GetWeaponStatusEffectInfo(WeaponAttackInfo attackInfo)
    {
        var info = base.GetWeaponStatusEffectInfo(attackInfo);
        if (m_isPerfectRelease && Has("ArmorBreakOnPerfectCharge")) info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_MONSTER_ARMOR_BREAK, -1));
        return info;
    }

    void Explode(SceneObject arrow) =>
        m_arrowExplosionSkill.Activate(MagicDamage("PerfectChargeExplosionDmg"), player, arrow, Has("PerfectChargeExplosionSize") ? Plain("PerfectChargeExplosionSize") : 1);
}
