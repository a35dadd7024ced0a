using System.Collections;

namespace Wickward.Game;

/// <summary>
/// A single swing for each press; presses during a swing are ignored. Out of a dash it is critical.
/// Values: mana for each hit, damage, (free), what a hit takes off the talent's wait.
/// </summary>
public class WeaponScytheView : WeaponBaseView
{
    bool m_isDashAttack;
    Routine? m_dashAttackExtensionRoutine;
    [Live] int m_swing;

    protected override bool HasCombo => false;
    protected override WeaponMeleeComboProperty AttackProperty => m_weaponCombos[0];
    protected override MeleeAttackInfo AttackInfo => m_meleeAttackInfos[m_isDashAttack ? 1 : 0];

    protected override void InitMeleeAttackInfo() => m_meleeAttackInfos = [Info(false), Info(true)];

    MeleeAttackInfo Info(bool outOfDash) => new()
    {
        damageModifier = values[1],
        isWeaponCrit = outOfDash,
        manaHealPerAttack = (int)values[0],
        cooldownOnHit = values[3],
        knockbackStrength = m_weaponHitKnockbackStrength,
        step = m_weaponCombos[0],
    };

    public override void OnFight()
    {
        if (IsOnFightingState || !player.fsm!.Transition(RLPlayerState.Fight)) return;
        m_isDashAttack |= player.isDash;
        DisplayCriticalEffect();
        Fight();
    }

    /// <summary>On the ground each swing comes from where the last one ended.</summary>
    protected override string ClipOf(WeaponMeleeComboProperty step)
    {
        var clip = base.ClipOf(step);
        return clip == step.animation ? m_weaponCombos[m_swing++ % m_weaponCombos.Count].animation : clip;
    }

    public override void OnPlayerDash()
    {
        m_dashAttackExtensionRoutine?.Stop();
        m_isDashAttack = true;
        DisplayCriticalEffect();
    }

    public override void OnDashEnd()
    {
        m_dashAttackExtensionRoutine?.Stop();
        if (IsActiveAndEnabled) m_dashAttackExtensionRoutine = StartRoutine(EndDashAttack());
    }

    IEnumerator EndDashAttack()
    {
        if (DashAttackExtension > 0) yield return Wait.Seconds(DashAttackExtension);
        // A swing that began critical stays so.
        while (m_isFighting) yield return null;
        m_isDashAttack = false;
        DisplayCriticalEffect();
    }

    public override void OnFightExit()
    {
        base.OnFightExit();
        if (player.isDash) return;
        m_isDashAttack = false;
        m_dashAttackExtensionRoutine?.Stop();
    }
}
