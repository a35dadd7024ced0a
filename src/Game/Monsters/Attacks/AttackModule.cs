namespace Wickward.Game;

/// <summary>What all attacks share: the wait between them, the callbacks, and that nothing of a broken-off attack comes late.</summary>
public abstract class AttackModule : Component, IAttackModule
{
    protected float m_cooldownDuration = 1.2f;
    /// <summary>Seconds before the first attack, drawn anew; 0 = none.</summary>
    protected Vector2 m_firstAttackRandomCooldownRange;
    protected string m_attackAudio = "";
    protected Skeleton m_skeleton = null!;
    /// <summary>The red spark before the blow, and where it lights up.</summary>
    Template? m_warning;
    SceneObject? m_warningPlace;

    [Live] protected STObjectInteractive m_monsterBehavior = null!;
    [Live] protected int m_damage;
    [Live] protected Vector2 m_direction;
    [Live] protected SceneObject? m_target;
    [Live] protected SceneObject m_parent = null!;
    /// <summary>Grows with every attack: events of an older one mean nothing any more.</summary>
    [Live] protected int m_number;
    [Live] bool m_behaviorEnded, m_firstAttackDelay;
    [Live] protected bool m_attackActive;
    [Live] double m_readyAt;

    public Action? LoopEndCallback { protected get; set; }
    public Action? CompleteCallback { protected get; set; }
    public Action? StartUpCompleteCallback { protected get; set; }
    public Action? AttackCallback { protected get; set; }
    public Action? AttackEventCallback { protected get; set; }

    public virtual void Init(int damage, STObjectInteractive attacker) => (m_damage, m_monsterBehavior) = (damage, attacker);

    public virtual void ApplyCommanderBuff(float movementSpeedBonus, float attackRateBonus) =>
        m_cooldownDuration = Math.Max(0, (1 - attackRateBonus) * m_cooldownDuration);

    public void ResetFirstAttack() => m_firstAttackDelay = false;

    public bool InCooldown
    {
        get
        {
            if (!m_firstAttackDelay)
            {
                m_firstAttackDelay = true;
                m_readyAt = Time.Now + Chance.Range(m_firstAttackRandomCooldownRange.X, m_firstAttackRandomCooldownRange.Y);
            }
            return m_attackActive || Time.Now < m_readyAt;
        }
    }

    public bool ExecuteAttack(Vector2 direction, SceneObject? target, SceneObject parent)
    {
        if (m_behaviorEnded || OwnerGone || InCooldown) return false;
        (m_direction, m_target, m_parent) = (direction, target, parent);
        m_attackActive = true;
        Begin(++m_number);
        return true;
    }

    protected abstract void Begin(int number);

    protected void Warn()
    {
        if (m_warning != null) Scene.Instantiate(m_warning, m_warningPlace ?? Object);
    }

    /// <summary>It goes on after its owner's death.</summary>
    protected virtual bool IgnoresDeath => false;
    bool OwnerGone => m_monsterBehavior.isDead && !IgnoresDeath;

    /// <summary>The event belongs to the attack that runs, and its owner lives.</summary>
    protected bool IsCurrent(int number) => number == m_number && m_attackActive && !OwnerGone;

    protected void Complete()
    {
        if (!m_attackActive) return;
        m_attackActive = false;
        m_readyAt = Time.Now + m_cooldownDuration;
        CompleteCallback?.Invoke();
    }

    public virtual void StopAttack()
    {
        if (!m_attackActive) return;
        m_attackActive = false;
        m_number++;
        m_readyAt = Time.Now + m_cooldownDuration;
    }

    public virtual void EndBehavior()
    {
        StopAttack();
        m_behaviorEnded = true;
    }
}
