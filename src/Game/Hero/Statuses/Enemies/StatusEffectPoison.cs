namespace Wickward.Game;

/// <summary>Poison, which hurts more with every stack. Numbers: share of the magic power of one stack, seconds between two pains, seconds from which each is critical.</summary>
public sealed class StatusEffectPoison : StatusEffectOverTime
{
    float m_intScalingDamagePerStack, m_skillCritDurationThreshold = 99;
    [Live] float m_totalElapsedTime;

    public override void Init(float duration, StatusEffectEnemyInfo info, STObjectInteractive target)
    {
        base.Init(duration, info, target);
        m_intScalingDamagePerStack = Value(0, m_intScalingDamagePerStack);
        m_tickDuration = Value(1, m_tickDuration);
        m_skillCritDurationThreshold = Value(2, m_skillCritDurationThreshold);
    }

    protected override float BaseDamage => m_stackCount * MathF.Ceiling(m_intScalingDamagePerStack * MagicPower + m_info.basePower - 0.0005f);
    protected override bool IsSkillCrit => m_totalElapsedTime > m_skillCritDurationThreshold;

    protected override void Update()
    {
        m_totalElapsedTime += Time.Delta;
        base.Update();
    }

    protected override void Tick() => DealDamage();
}
