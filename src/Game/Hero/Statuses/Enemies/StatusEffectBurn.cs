namespace Wickward.Game;

/// <summary>Flames on a monster. Numbers: share of the magic power, seconds between two burns, share of the time from which each burn is critical.</summary>
public sealed class StatusEffectBurn : StatusEffectOverTime
{
    float m_intScalingDamage, m_skillCritDurationThreshold = 2;

    public override void Init(float duration, StatusEffectEnemyInfo info, STObjectInteractive target)
    {
        base.Init(duration, info, target);
        m_intScalingDamage = Value(0, m_intScalingDamage);
        m_tickDuration = Value(1, m_tickDuration);
        m_skillCritDurationThreshold = Value(2, m_skillCritDurationThreshold);
    }

    protected override float BaseDamage => m_intScalingDamage * MagicPower + m_info.basePower;
    protected override bool IsSkillCrit => Elapsed / m_duration > m_skillCritDurationThreshold;
    protected override void Tick() => DealDamage();
}
