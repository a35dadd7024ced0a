namespace Wickward.Game;

/// <summary>
/// What lived here before: creatures without ranks, each with a habit of its own. Floors place them, or let them in wave by wave. Here is
/// what they share: when they act, how strong they are, and what they do at the end of an act.
/// </summary>
public abstract partial class STObjectMonster : RoomMonster
{
    /// <summary>Seconds for which its touch hurts nobody after a blow: who strikes in time is not hurt.</summary>
    const float Harmless = 0.5f;

    /// <summary>It acts as soon as its floor begins; otherwise it waits until somebody calls <see cref="StartBehaviour"/>.</summary>
    bool m_startBehaviour = true;
    /// <summary>What its touch costs, before it grows with the floor. Nothing announces it: a real blow costs more.</summary>
    protected int m_bodyDamage = 7;
    protected STObjectDealDamage? m_bodyDamageDealer;

    [Live] protected bool m_playerInRange;
    /// <summary>It has business with him: he is near, or shut in with it.</summary>
    protected bool Wants => m_playerInRange || IsInClosedFight;
    [Live] float m_attackScaling = 1, m_harmless;
    [Live] FloorView? m_floor;

    protected STObjectMonster() => (maxHP, baseGoldDrop) = (200, 10);

    protected override string Kind => skeleton!.Data.Key;
    protected override string NameKey => Kind;

    protected override void Awake()
    {
        base.Awake();
        m_floor = Object.GetInParents<FloorView>(inactive: true);
        m_hum = Get<LoopSound>();
        m_bodyDamageDealer ??= Object.Find("touch")?.Get<STObjectDealDamage>();
        UpdateStats();
        FindWeapons();
        skeleton!.Event += OnClipEvent;
        skeleton.Completed += entry => OnAnimComplete(entry.Clip);
        if (m_startBehaviour) Resume(StopReason.Paused);
        else PauseBehaviour();
    }

    /// <summary>The only place where the floor makes them stronger: all of them, and all that hurts about them.</summary>
    void UpdateStats()
    {
        (m_attackScaling, var hp) = MapBridge.GetEnemyScaling();
        m_level = MapBridge.GetCurrentEnemyLevel();
        maxHP = m_currentHP = EnemyBridge.GetMonsterScaledHP(maxHP, hp);
        goldDropLevelScale = EnemyBridge.GoldDropLevelScale;
        Arm(m_bodyDamageDealer, m_bodyDamage);
    }

    /// <summary>A damage as this floor wants it. Everything of theirs that hurts goes through here.</summary>
    protected int Scaled(int damage) => EnemyBridge.GetMonsterScaledAttack(damage, m_attackScaling);

    protected void Arm(STObjectDealDamage? weapon, int damage) => weapon?.UpdateDamage(Scaled(damage), Object);

    protected override void Start()
    {
        // Also when it was struck already.
        if (m_body.Simulated && !isDead) Rest();
    }

    /// <summary>What it does while nothing else is on: it stands, goes to and fro, or follows him.</summary>
    protected virtual void Rest() => Show("idle");

    /// <summary>Its ranges notice a hero who stands in them already.</summary>
    public override void StartBehaviour()
    {
        m_body.Simulated = true;
        foreach (var zone in m_zones) zone.SetActive(true);
        base.StartBehaviour();
        if (!isDead) Rest();
    }

    public override void PauseBehaviour()
    {
        base.PauseBehaviour();
        m_body.Simulated = false;
        foreach (var zone in m_zones) zone.SetActive(false);
    }

    protected sealed override void FixedUpdate()
    {
        if (isDead) return;
        if (m_floor is { } floor && Object.Position.Y < floor.KillHeight)
        {
            Perish();
            return;
        }
        KeepHumming();
        if (m_bodyDamageDealer != null) m_bodyDamageDealer.Enabled = (m_harmless -= Time.Step) <= 0;
        if (startBehaviour && !m_isKnockedBack) Act();
    }

    protected override void OnHurt(DamageDealerInfo info, bool blocked)
    {
        base.OnHurt(info, blocked);
        if (!blocked && IsBlow(info)) m_harmless = Harmless;
    }

    /// <summary>One step of its habit. Not called while a hit, a shove, ice or a wave holds it.</summary>
    protected virtual void Act() { }

    /// <summary>The hero comes near, or goes.</summary>
    protected virtual void PlayerInRange(Collider other) => m_playerInRange = true;
    protected virtual void PlayerOutRange(Collider other) => m_playerInRange = false;

    /// <summary>1 = right, -1 = left.</summary>
    protected void UpdateDirection(int direction)
    {
        if (direction != m_direction) ReverseDirection();
    }

    /// <summary>A lunge or a leap runs out, and never over an edge.</summary>
    protected void Brake(float braking)
    {
        if (!CheckGrounded()) return;
        var way = m_body.Velocity.X < 0 ? -1 : 1;
        var speed = Math.Max(MathF.Abs(m_body.Velocity.X) - braking * Time.Step, 0);
        m_body.Velocity = m_body.Velocity with { X = IsBlocked(way) ? 0 : speed * way };
    }

    /// <summary>Along the ground; at a wall or where it ends it turns. In the air it is left to its weight.</summary>
    protected void Patrol(float speed)
    {
        if (!CheckGrounded()) return;
        if (IsBlocked(m_direction) && !IsBlocked(-m_direction)) ReverseDirection();
        m_body.Velocity = m_body.Velocity with { X = IsBlocked(m_direction) ? 0 : speed * m_direction };
    }
}
