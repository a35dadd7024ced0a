namespace Wickward.Game;

/// <summary>
/// A single swing for each press; presses during a swing are ignored, but for one right before its end. Out of a dash it is critical.
/// The steps of the template are one and the same swing: each comes from where the last one ended.
/// Values: mana for each hit, damage, (free), what a hit takes off the talent's wait.
/// </summary>
public class WeaponScytheView : WeaponBaseView
{
    /// <summary>Seconds after a swing in which the next one comes from where it ended.</summary>
    const double c_swingOn = 0.5;
    [Live] int m_swing;
    [Live] double m_lastSwing = double.NegativeInfinity;

    protected override bool HasCombo => false;
    protected override WeaponMeleeComboProperty AttackProperty => m_weaponCombos[m_swing % m_weaponCombos.Count];
    protected override MeleeAttackInfo AttackInfo => m_meleeAttackInfos[m_isDashAttack ? 1 : 0];

    protected override void InitMeleeAttackInfo() => m_meleeAttackInfos = [Info(false), Info(true)];

    MeleeAttackInfo Info(bool outOfDash) => new()
    {
        damageModifier = values[1],
        isWeaponCrit = outOfDash,
        manaHealPerAttack = (int)values[0],
        cooldownOnHit = values[3],
        knockbackStrength = m_weaponHitKnockbackStrength,
        attackArea = m_weaponCombos[0].attackHitbox,
    };

    public override void OnFight()
    {
        Wish();
        if (isOnFightingState || !player.fsm!.Transition(RLPlayerState.Fight)) return;
        m_isDashAttack |= player.isDash;
        m_swing = Time.Now - m_lastSwing < c_swingOn ? m_swing + 1 : 0;
        DisplayCriticalEffect();
        Fight();
    }

    public override void OnFightExit()
    {
        base.OnFightExit();
        m_lastSwing = Time.Now;
        if (!player.isDash) EndDashAttack();
    }
}
