namespace Wickward.Game;

/// <summary>A staff that draws mana from its victims; good pieces also open them to magic and set them on fire.</summary>
public sealed class WeaponStaffManaLeechView : WeaponWandView
{
    protected override WeaponStatusEffectInfo GetWeaponStatusEffectInfo(WeaponAttackInfo attackInfo)
    {
        var info = base.GetWeaponStatusEffectInfo(attackInfo);
        if (!Chance.Roll(Plain("ChanceToLeechMp"))) return info;
        info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_ENEMY_MANA_LEECH_ID, -1));
        if (Has("LeechMpCauseMagicBreak")) info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_MONSTER_MAGIC_BREAK, -1));
        if (Has("LeechMpCauseBurn")) info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_MONSTER_BURN, -1));
        return info;
    }
}
