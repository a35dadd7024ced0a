namespace Wickward.Game;

/// <summary>What a status does to its victim, and how that looks. It strikes with the wit and the luck that the hero had when he put it there.</summary>
public abstract class StatusEffectMonsterObject : Component
{
    [Live] protected STObjectInteractive m_target = null!;
    [Live] protected StatusEffectEnemyInfo m_info = null!;
    [Live] protected int m_stackCount = 1;
    [Live] protected float m_duration;
    [Live] float m_intelligence, m_critChance, m_critDamageMod, m_superCritChance, m_superCritDamage;

    public int Id => m_info.id;
    public int CurrentStack => m_stackCount;

    /// <summary>Before it wakes.</summary>
    public virtual void Init(float duration, StatusEffectEnemyInfo info, STObjectInteractive target)
    {
        (m_duration, m_info, m_target) = (duration, info, target);
        TakeHero();
    }

    void TakeHero()
    {
        m_intelligence = ModuleBridge.GetCharacterIntelligent();
        m_critChance = ModuleBridge.GetCharacterCriticalChance();
        m_critDamageMod = ModuleBridge.GetCharacterCritDamageModifier();
        m_superCritChance = ModuleBridge.GetCharacterSuperCriticalChance();
        m_superCritDamage = ModuleBridge.GetCharacterSuperCritDamageModifier();
    }

    public virtual void AddStack(int addCount)
    {
        m_stackCount += addCount;
        TakeHero();
    }

    public virtual void Refresh(float duration)
    {
        m_duration = duration;
        TakeHero();
    }

    /// <summary>The status is over, or its victim is.</summary>
    public virtual void ClearStatus() => Scene.Destroy(Object);

    protected virtual float BaseDamage => 0;
    protected virtual bool IsSkillCrit => false;
    protected float MagicPower => ModuleBridge.GetCharacterMagicPower(m_intelligence);
    /// <summary>A number of the status; below 0 or missing, the effect's own.</summary>
    protected float Value(int index, float own) => index < m_info.customValue.Length && m_info.customValue[index] >= 0 ? m_info.customValue[index] : own;

    protected void DealDamage()
    {
        var isCritical = Chance.Range(0, 100) < m_critChance * 100 || IsSkillCrit;
        var isSuper = IsSkillCrit && Chance.Range(0, 100) < (m_superCritChance + 0.5f * m_critChance) * 100;
        var damage = BaseDamage * (isCritical ? m_critDamageMod : 1) * (isSuper ? m_superCritDamage : 1);
        m_target.OnHit(new()
        {
            // Single precision must not turn 5 into 6.
            magicalDamage = (int)MathF.Ceiling(damage - 0.0005f),
            isCritical = isCritical,
            isSuperCritical = isSuper,
            attacker = Object,
            lastPos = Object.Position,
            type = AttackType.StatusEffect,
        });
    }
}
