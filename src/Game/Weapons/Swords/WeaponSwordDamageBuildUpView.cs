using System.Collections;

namespace Wickward.Game;

/// <summary>Charges its bearer by itself every few seconds: the next blow cannot miss. Better pieces open whom a charged blow strikes.</summary>
public sealed class WeaponSwordDamageBuildUpView : WeaponScytheView
{
    [Live] Routine? m_chargeApplyRoutine;

    public override void Init(RLPlayerStats playerStats, WeaponStatsInfo weaponStatsInfo)
    {
        base.Init(playerStats, weaponStatsInfo);
        m_chargeApplyRoutine?.Stop();
        m_chargeApplyRoutine = Plain("AutoChargeInterval") > 0 ? StartRoutine(ICharge(Plain("AutoChargeInterval"))) : null;
    }

    static IEnumerator ICharge(float interval)
    {
        while (true)
        {
            yield return Wait.Seconds(interval);
            if (!ModuleBridge.IsPlayerHasStatusCharged()) SoundManager.PlaySound("weapon-0-full");
            ModuleBridge.ActivePlayerStatusEffect(ModuleBridge.STATUS_EFFECT_PLAYER_CHARGED_ID, -1, 1);
        }
    }

    protected override WeaponStatusEffectInfo GetWeaponStatusEffectInfo(WeaponAttackInfo attackInfo)
    {
        var info = base.GetWeaponStatusEffectInfo(attackInfo);
        if (!ModuleBridge.IsPlayerHasStatusCharged()) return info;
        if (Has("VulnerableOnCharged")) info.statusEffects.Add((ModuleBridge.STATUS_EFFECT_ENEMY_VULNERABLE_ID, -1));
        if (Has("ArmorBreakOnCharged")) info.statusEffects.Add((ModuleBridge.STATUS_EFFECT_ENEMY_ARMOR_BREAK_ID, -1));
        return info;
    }
}
