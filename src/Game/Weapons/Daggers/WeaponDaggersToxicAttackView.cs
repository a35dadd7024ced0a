namespace Wickward.Game;

/// <summary>A scratch that keeps working: some cuts poison, and with the poison come other things.</summary>
public sealed class WeaponDaggersToxicAttackView : WeaponDualBladesView
{
    protected override WeaponStatusEffectInfo GetWeaponStatusEffectInfo(WeaponAttackInfo attackInfo)
    {
        var info = base.GetWeaponStatusEffectInfo(attackInfo);
        if (!Chance.Roll(Plain("ChanceToPoison"))) return info;
        info.statusEffects.Add((ModuleBridge.STATUS_EFFECT_ENEMY_POISON_ID, -1));
        if (Has("PoisonCauseBothBreak"))
        {
            info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_MONSTER_MAGIC_BREAK, -1));
            info.statusEffects.Add((ModuleBridge.STATUS_EFFECT_ENEMY_ARMOR_BREAK_ID, -1));
        }
        if (Has("PoisonCauseSporeBurst")) info.statusEffects.Add((ModuleBridge.STATUS_EFFECT_ENEMY_SPORE_BURST_ID, -1));
        return info;
    }
}
