using System.Collections;

namespace Wickward.Game;

/// <summary>A scythe that charges its bearer every few seconds, so that the next blow is critical. Better pieces open the victims of charged blows.</summary>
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
            if (!StatusEffectBridge.IsPlayerHasThisStatus(StatusEffectBridge.STATUS_EFFECT_PLAYER_CHARGED_ID)) SoundManager.PlaySound("weapon-0-full");
            StatusEffectBridge.ActivePlayerStatusEffect(StatusEffectBridge.STATUS_EFFECT_PLAYER_CHARGED_ID, -1, 1);
        }
    }

    protected override WeaponStatusEffectInfo GetWeaponStatusEffectInfo(WeaponAttackInfo attackInfo)
    {
        var info = base.GetWeaponStatusEffectInfo(attackInfo);
        if (!StatusEffectBridge.IsPlayerHasThisStatus(StatusEffectBridge.STATUS_EFFECT_PLAYER_CHARGED_ID)) return info;
        if (Has("VulnerableOnCharged")) info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_ENEMY_VULNERABLE_ID, -1));
        if (Has("ArmorBreakOnCharged")) info.statusEffects.Add((StatusEffectBridge.STATUS_EFFECT_MONSTER_ARMOR_BREAK, -1));
        return info;
    }
}
