namespace Wickward.Game;

/// <summary>What a status does to its victim, and how that looks. Magic power and luck are those that the hero had when he put it there.</summary>
public abstract class StatusEffectMonsterObject : Component
{
    [Live] protected STObjectInteractive m_target = null!;
    [Live] protected StatusEffectEnemyInfo m_info = null!;
    [Live] protected int m_stackCount = 1;
    [Live] protected float m_duration;
    [Live] HeroMagic m_magic;

    public int Id => m_info.id;
    public int CurrentStack => m_stackCount;

    /// <summary>Called before the object wakes.</summary>
    public virtual void Init(float duration, StatusEffectEnemyInfo info, STObjectInteractive target)
    {
        (m_duration, m_info, m_target) = (duration, info, target);
        m_magic = HeroMagic.Now;
    }

    /// <summary>Grows the effect to the size of its victim, given in shares of a soldier's.</summary>
    public virtual void Fit(Vector2 size) => Object.LocalScale *= size.Y;

    public virtual void AddStack(int addCount)
    {
        m_stackCount += addCount;
        m_magic = HeroMagic.Now;
    }

    public virtual void Refresh(float duration)
    {
        m_duration = duration;
        m_magic = HeroMagic.Now;
    }

    /// <summary>Ends the effect, because the status ran out or its victim died.</summary>
    public virtual void ClearStatus() => Scene.Destroy(Object);

    protected virtual float BaseDamage => 0;
    protected virtual bool IsSkillCrit => false;
    protected float MagicPower => CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.MagicPower, m_magic.Wit);
    /// <summary>Number of the status at this place; if it is below 0 or missing, the effect's own.</summary>
    protected float Value(int index, float own) => index < m_info.customValue.Length && m_info.customValue[index] >= 0 ? m_info.customValue[index] : own;

    protected void DealDamage()
    {
        var hit = new DamageDealerInfo { attacker = Object, lastPos = Object.Position, type = AttackType.StatusEffect };
        // The rounding of a float must not turn 5 into 6.
        hit.magicalDamage = (int)MathF.Ceiling(m_magic.Roll(BaseDamage, IsSkillCrit, hit) - 0.0005f);
        m_target.OnHit(hit);
    }
}
