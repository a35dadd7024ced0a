namespace Wickward.Game;

/// <summary>A chain of thrusts. The last one bursts at the tip.</summary>
public sealed class WeaponSpearView : WeaponComboView
{
    ParticleRenderer m_lastAttackEffect = null!;

    protected override int StepsLessInAir => 0;

    protected override void OnAttack(MeleeAttackInfo attackInfo)
    {
        if (ComboIndex + 1 == m_weaponCombos.Count)
        {
            m_lastAttackEffect.Object.SetActive(true);
            m_lastAttackEffect.Play();
        }
        base.OnAttack(attackInfo);
    }

    protected override void OnAttackComplete(TrackEntry blow)
    {
        base.OnAttackComplete(blow);
        m_lastAttackEffect.Object.SetActive(false);
    }
}
