namespace Wickward.Game;

/// <summary>A staff that freezes with some blows; with good pieces the frozen are vulnerable, too.</summary>
public sealed class WeaponStaffFreezeView : WeaponWandView
{
    protected override WeaponStatusEffectInfo GetWeaponStatusEffectInfo(WeaponAttackInfo attackInfo)
    {
        var info = base.GetWeaponStatusEffectInfo(attackInfo);
        if (!Chance.Roll(Plain("ChanceToFreeze"))) return info;
        info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_MONSTER_FROZEN, -1));
        if (Has("FreezeCauseVulnerable")) info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_ENEMY_VULNERABLE_ID, -1));
        return info;
    }
}
