namespace Wickward.Game;

/// <summary>Spores that grow quietly and burst at the end, always as a critical blow. Number: share of the magic power.</summary>
public sealed class StatusEffectSporeBurst : StatusEffectMonsterObject
{
    float m_intScalingDamage;
    Template m_sporeBurstEffect = null!;

    public override void Init(float duration, StatusEffectEnemyInfo info, STObjectInteractive target)
    {
        base.Init(duration, info, target);
        m_intScalingDamage = Value(0, m_intScalingDamage);
    }

    protected override float BaseDamage => m_intScalingDamage * MagicPower + m_info.basePower;
    protected override bool IsSkillCrit => true;

    public override void ClearStatus()
    {
        base.ClearStatus();
        Scene.Instantiate(m_sporeBurstEffect, m_target.Object.Parent).Position = Object.Position;
        SoundManager.PlaySoundAt("weapon-3-spore", Object.Position);
        DealDamage();
    }
}
