namespace Wickward.Game;

/// <summary>
/// A monster of a room. This part brings it to life: its numbers, its looks, what makes it stand still. Each species adds what it does
/// on every step.
/// </summary>
public abstract partial class MonsterBehaviour : STObjectInteractive, IMonsterStatusEffect, IFreezable
{
    const float CommanderHealth = 0.6f;
    protected const float M_NORMAL_GRAVITY_SCALE = 5;

    protected int m_enemyId;
    /// <summary>Its sounds are called after it: mon-w1-sword-hit.</summary>
    protected string m_family = "any";
    protected bool m_activeHpBar = true, m_isAirborneMonster;
    protected MonsterHealthBar? m_healthBar;
    protected SceneObject? m_damageTextOrigin;
    /// <summary>Seconds before the first attack, drawn anew for each monster.</summary>
    protected Vector2 m_firstAttackRandomCooldownRange;

    [Live] protected RLPlayerController? player;
    [Live] protected Body m_body = null!;
    [Live] protected Collider m_collider = null!;
    [Live] StatusEffectMonsterView? m_statuses;
    [Live] protected int m_level, m_tier = 1;
    [Live] protected float m_movementSpeedBonus, m_attackRateBonus;
    [Live] protected readonly List<IAttackModule> m_attacks = [];
    [Live] StopReason m_stops = StopReason.Paused;

    /// <summary>Rank, from 1. The higher ones have numbers and a skin of their own.</summary>
    public int Tier { set => m_tier = value; }
    int m_extendId => m_tier - 1;
    public string MonsterName => $"{Texts.Get(EnemyBridge.GetMonsterBaseStat(m_enemyId, m_extendId).name)} (T{m_tier})";
    public bool IsCommander { get; private set; }
    public bool IsKillable => canBeKilled;
    /// <summary>It acts: nothing holds it.</summary>
    public bool startBehaviour => m_stops == StopReason.None;
    protected Vector2 HeroPlace => player.IsAlive() ? player.Object.Position : Object.Position;

    protected override void Awake()
    {
        base.Awake();
        skeleton ??= Object.GetInChildren<Skeleton>(inactive: true);
        center ??= Object.Find("middle");
        m_healthBar ??= Object.GetInChildren<MonsterHealthBar>(inactive: true);
        m_damageTextOrigin ??= m_healthBar?.Object;
        if (audiosHit.Length == 0) audiosHit = [SoundOf("hit")];
        if (deadAnimation == "") deadAnimation = "dead";
        if (hitAnimations.Length == 0) hitAnimations = ["hurt"];
        m_body = Object.Need<Body>();
        m_collider = Object.Need<Collider>();
        m_statuses = Get<StatusEffectMonsterView>();
        m_baseScale = Vector2.Abs(Object.LocalScale);
        m_direction = Object.LocalScale.X >= 0 ? 1 : -1;
        player = Scene.First<RLPlayerController>();
        if (TraitBridge.HasTrait("trait-associative-agnosia") && skeleton != null) skeleton.Color = Color.Black;
    }

    protected override void OnDestroy()
    {
        m_flipTween?.Kill();
        if (!Scene.TearingDown) GameController.ObjectDestroyed(Object);
    }

    /// <summary>Called by its controller when the room has given it its place in the order.</summary>
    public virtual void Init(bool isCommander, float attackScaling, float hpScaling)
    {
        IsCommander = isCommander;
        if (m_tier > 1) skeleton?.SetSkin($"t{m_tier}");
        m_level = ModuleBridge.GetCurrentEnemyLevel();
        Object.GetAllInChildren(m_attacks, inactive: true);
        UpdateStats(attackScaling, hpScaling);
        Resume(StopReason.Paused);
    }

    protected virtual void UpdateStats(float attackScaling, float hpScaling)
    {
        var stat = EnemyBridge.GetMonsterBaseStat(m_enemyId, m_extendId);
        (baseGoldDrop, goldDropLevelScale, baseDamage, knockbackRatio) = (stat.baseGoldDrop, stat.goldDropLevelScale, stat.baseDamage, stat.knockbackRatio);
        var (worldAttack, worldHp) = MapBridge.GetEnemyScaling();
        m_damage = EnemyBridge.GetMonsterScaledAttack(baseDamage, worldAttack * attackScaling);
        maxHP = m_currentHP = EnemyBridge.GetMonsterScaledHP(stat.baseMaxHp, (IsCommander ? 1 + CommanderHealth : 1) * worldHp * hpScaling);
        foreach (var attack in m_attacks)
        {
            attack.Init(m_damage, this);
            attack.ApplyCommanderBuff(m_movementSpeedBonus, m_attackRateBonus);
        }
    }

    protected string SoundOf(string act) => Sounds.Exists($"mon-{m_family}-{act}") ? $"mon-{m_family}-{act}" : $"mon-any-{act}";

    /// <summary>Waves and cut-scenes hold it back and let it go.</summary>
    public void StartBehaviour() => Resume(StopReason.Paused);
    public void PauseBehaviour() => Stop(StopReason.Paused);

    /// <summary>It stops where it is, in the middle of whatever it does; an attack is held, not broken off.</summary>
    public void Stop(StopReason reason)
    {
        var acted = startBehaviour;
        m_stops |= reason;
        if (!acted) return;
        m_heldVelocity = m_body.Velocity;
        m_body.Velocity = Vector2.Zero;
        if (m_isAirborneMonster || reason == StopReason.HitStop) m_body.GravityScale = 0;
        if (skeleton != null) skeleton.TimeScale = 0;
    }

    [Live] Vector2 m_heldVelocity;

    public void Resume(StopReason reason)
    {
        if ((m_stops & reason) == 0) return;
        m_stops &= ~reason;
        if (m_stops != StopReason.None) return;
        m_body.GravityScale = m_isAirborneMonster ? 0 : M_NORMAL_GRAVITY_SCALE;
        if (!m_isKnockedBack) m_body.Velocity = m_heldVelocity;
        if (skeleton != null) skeleton.TimeScale = 1;
    }

    protected virtual void Attack() => bodyState = State.Attacking;
    protected virtual void AttackComplete() => bodyState = State.Normal;
    protected float GetFirstAttackCooldown() => Chance.Range(m_firstAttackRandomCooldownRange.X, m_firstAttackRandomCooldownRange.Y);

    /// <summary>The hero comes near, or goes.</summary>
    protected virtual void PlayerInRange(Collider other) { }
    protected virtual void PlayerOutRange(Collider other) { }

    /// <summary>Shows a clip that goes on, without beginning it anew at every step.</summary>
    protected void Show(string clip)
    {
        if (skeleton != null && skeleton.Current()?.Clip != clip) skeleton.Play(clip, loop: true);
    }
}
