using System.Collections;

namespace Wickward.Game;

/// <summary>
/// A plain chain of up to five steps that holds its bearer in the air for a moment. For the test room.
/// Values, five each: damage, mana for each hit, shove, heavy from 1 on.
/// </summary>
public class WeaponSwordView : WeaponBaseView
{
    const int Steps = 5;

    float m_maxTimeFreezeOnAir = 1.5f, m_timeFreezeOnAir = 0.5f;
    [Live] float m_totalTimeFreeze;
    [Live] Routine? m_freezeRoutine;

    /// <summary>In the air the chain is one step shorter.</summary>
    protected override bool ValidCombo => base.ValidCombo && (!HasCombo || player.isGround || m_combo < m_weaponCombos.Count - 2);

    protected override void InitMeleeAttackInfo()
    {
        m_meleeAttackInfos = new MeleeAttackInfo[m_weaponCombos.Count];
        for (var i = 0; i < m_meleeAttackInfos.Length; i++)
            m_meleeAttackInfos[i] = new()
            {
                damageModifier = values[i],
                manaHealPerAttack = (int)values[Steps + i],
                knockbackStrength = values[2 * Steps + i] + m_weaponHitKnockbackStrength,
                isHeavyAttack = values[3 * Steps + i] >= 1,
                step = m_weaponCombos[i],
            };
    }

    protected override void Fight()
    {
        if (!player.isGround && m_totalTimeFreeze < m_maxTimeFreezeOnAir)
        {
            m_freezeRoutine?.Stop();
            m_freezeRoutine = StartRoutine(FreezeRoutine());
        }
        base.Fight();
    }

    IEnumerator FreezeRoutine()
    {
        PlayerBlockMove();
        PlayerFreezeOnAir();
        for (var time = 0f; m_totalTimeFreeze < m_maxTimeFreezeOnAir && time < m_timeFreezeOnAir; time += Time.Step)
        {
            yield return Wait.NextStep;
            m_totalTimeFreeze += Time.Step;
        }
        EndHold();
    }

    void EndHold()
    {
        m_freezeRoutine = null;
        PlayerCanMove();
        PlayerStopFreezeOnAir();
    }

    /// <summary>Whatever broke the swing off, nobody stays hanging in the air.</summary>
    public override void OnFightExit()
    {
        base.OnFightExit();
        m_freezeRoutine?.Stop();
        EndHold();
    }

    public override void OnTouchGround() => m_totalTimeFreeze = 0;
}
