namespace Wickward.Game;

/// <summary>Daggers that poison with some cuts; on good pieces the poison brings other statuses along.</summary>
public sealed class WeaponDaggersToxicAttackView : WeaponDualBladesView
{
    protected override WeaponStatusEffectInfo GetWeaponStatusEffectInfo(WeaponAttackInfo attackInfo)
    {
        var info = base.GetWeaponStatusEffectInfo(attackInfo);
        if (!Chance.Roll(Plain("ChanceToPoison"))) return info;
        info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_ENEMY_POISON_ID, -1));
        if (Has("PoisonCauseBothBreak"))
        {
            info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_MONSTER_MAGIC_BREAK, -1));
            info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_MONSTER_ARMOR_BREAK, -1));
        }
        if (Has("PoisonCauseSporeBurst")) info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_ENEMY_SPORE_BURST_ID, -1));
        return info;
    }
}
