namespace Wickward.Game;

/// <summary>
/// A single swing for each press; presses during a swing are ignored, but for one right before its end. The steps of the template are one
/// and the same swing: each comes from where the last one ended.
/// </summary>
public abstract class WeaponSwingView : WeaponBaseView
{
    /// <summary>Seconds after a swing in which the next one comes from where it ended.</summary>
    const double SwingOn = 0.5;
    [Live] int m_swing;
    [Live] double m_lastSwing = double.NegativeInfinity;

    protected override bool HasCombo => false;
    protected override WeaponMeleeComboProperty AttackProperty => m_weaponCombos[m_swing % m_weaponCombos.Count];

    public override void OnFight()
    {
        Wish();
        if (isOnFightingState || !player.fsm!.Transition(RLPlayerState.Fight)) return;
        m_swing = Time.Now - m_lastSwing < SwingOn ? m_swing + 1 : 0;
        Fight();
    }

    public override void OnFightExit()
    {
        base.OnFightExit();
        m_lastSwing = Time.Now;
    }
}
