using System.Collections;

namespace Wickward.Game;

/// <summary>
/// Who waits at the end of a world. All bosses share the entrance, the bar, the strength that grows with the world, and the end; each
/// has a way to fight of its own, written down as one routine that lasts as long as he lives.
/// </summary>
public abstract partial class BossBehavior : EnemyBehaviour
{
    const float HealthPerLevel = 0.025f, DamagePerLevel = 0.023f, BaseLevel = 2.5f;
    /// <summary>Of the time that a status lies on others.</summary>
    const float Ice = 0.4f;
    const float LongestTrail = 30;

    /// <summary>Template and sounds are called after him.</summary>
    string m_bossType = "";
    /// <summary>Shares of his health at which he begins to fight otherwise, one after the other.</summary>
    protected float[] m_phaseThresholds = [0.5f];

    /// <summary>Around him, and over the floor: so far the picture reaches as long as he fights. What he does comes from nowhere else.</summary>
    Vector2 m_roomToSee = new(4, 9);

    [Live] protected int m_level;
    /// <summary>From 0.</summary>
    [Live] protected int m_phase;
    [Live] protected readonly List<IAttackModule> m_attacks = [];
    [Live] readonly List<SceneObject> m_belongings = [];
    [Live] int m_wholeHP;
    [Live] bool m_isChanging;

    /// <summary>His death ends the floor. Of several, one says so, and hands it on.</summary>
    protected BossBehavior() => deadKeyTrigger = "level-reward";

    public Vector2 RoomToSee => m_roomToSee;
    public string DisplayName => Texts.Get(m_bossType);
    /// <summary>Where there are several, they have one bar.</summary>
    EnemyHealthBarInfo Bar
    {
        get
        {
            var all = Scratch<BossBehavior>.Take();
            Scene.All(all);
            var left = all.Sum(static boss => Math.Max(boss.m_currentHP, 0));
            m_wholeHP = Math.Max(m_wholeHP, all.Sum(static boss => boss.maxHP));
            Scratch<BossBehavior>.Give(all);
            return new(DisplayName, m_level, left, m_wholeHP);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        canBeKnockback = false;
        if (audiosHit.Length == 0) audiosHit = [SoundOf("hit")];
        if (deadAnimation == "") deadAnimation = "dead";
        Object.GetAllInChildren(m_attacks, inactive: true);
        UpdateStats();
        Hide();
        GameController.bossAppearEvent += OnAppear;
        skeleton!.Event += OnSound;
    }

    /// <summary>What his clips make heard at their own moments.</summary>
    void OnSound(TrackEntry clip, string name)
    {
        // Whoever only shifts his weight makes nothing tremble.
        if ((name is "step" or "foot_step") && MathF.Abs(m_body.Velocity.X) > 1)
        {
            SoundManager.PlaySoundAt(SoundOf("step"), Object.Position);
            GameController.ShakeCameraWeak();
        }
        else if ((name is "tap" or "coins" or "land" or "bell") && Sounds.Exists($"{m_bossType}-{name}")) SoundManager.PlaySoundAt($"{m_bossType}-{name}", Object.Position);
    }

    protected override void OnDestroy()
    {
        EndTurn();
        if (!Scene.TearingDown) GameController.ObjectDestroyed(Object);
    }

    public override bool AnnouncesLong => true;

    public override string SoundOf(string act) => Sounds.Exists($"{m_bossType}-{act}") ? $"{m_bossType}-{act}" : $"mon-any-{act}";

    protected virtual void UpdateStats()
    {
        m_level = MapBridge.GetBossLevel();
        maxHP = m_currentHP = (int)(maxHP * (1 + (m_level - BaseLevel) * (double)HealthPerLevel));
        m_damage = (int)(baseDamage * (1 + (m_level - BaseLevel) * DamagePerLevel));
        foreach (var attack in m_attacks) attack.Init(m_damage, this);
    }

    /// <summary>Before he has made his entrance nothing reaches him.</summary>
    public override void OnHit(DamageDealerInfo info)
    {
        if (m_isFighting) base.OnHit(info);
    }

    protected override void ShowHealth() => GameController.UpdateBossHp(Bar);

    /// <summary>His picture trembles; he himself is not held up.</summary>
    protected override void HoldForHit(bool heavy) => skeleton?.Object.Shake(0.1f, heavy ? 0.12f : 0.06f, 40).SetUnscaled();

    /// <summary>He reels from nothing.</summary>
    protected override void HitAnimation() { }

    /// <summary>The ground has shown already where he will come down.</summary>
    protected override bool HangsInIce => true;

    protected override float LastingOf(int status, float seconds)
    {
        if (status != StatusEffectBridge.STATUS_EFFECT_MONSTER_FROZEN) return seconds;
        return (seconds > 0 ? seconds : StatusEffectBridge.GetEnemyStatusEffectInfo(status)!.duration) * Ice;
    }

    /// <summary>How he fights, from his entrance to his death.</summary>
    protected abstract IEnumerator IFight();

    /// <summary>One attack from its warning to the end of its recovery. While ice holds him he begins none.</summary>
    protected IEnumerator IAttack(IAttackModule attack, Vector2? direction = null)
    {
        while (!startBehaviour || !HeroLives) yield return Wait.NextStep;
        var over = false;
        attack.CompleteCallback = () => over = true;
        if (!attack.ExecuteAttack(direction ?? new(m_direction, 0), player!.Object, Object.Parent!)) yield break;
        // What ends it in the ice is seen when that melts.
        while (!over || !startBehaviour) yield return Wait.NextStep;
        Rest();
    }

    /// <summary>He has lost enough to fight otherwise from now on.</summary>
    protected bool IsPhaseDue => m_phase < m_phaseThresholds.Length && m_currentHP <= maxHP * m_phaseThresholds[m_phase];

    /// <summary>Between two attacks, in sight of all: he changes his looks, and cannot be hurt while he does.</summary>
    protected IEnumerator IChangePhase()
    {
        m_phase++;
        m_isChanging = true;
        SoundManager.PlaySoundAt(SoundOf("voice"), Object.Position);
        yield return IPlay("phase", name =>
        {
            if (name is "skin" or "phase") WearPhase();
        });
        WearPhase();
        m_isChanging = false;
    }

    protected virtual void WearPhase()
    {
        if (skeleton!.Puppet.HasSkin($"phase-{m_phase + 1}")) skeleton.SetSkin($"phase-{m_phase + 1}");
    }

    protected override bool Blocks(DamageDealerInfo info) => m_isChanging;

    /// <summary>Seconds in which he does nothing and can be struck.</summary>
    protected IEnumerator IRest(float seconds)
    {
        m_body.Velocity = m_gravity == 0 ? Vector2.Zero : m_body.Velocity with { X = 0 };
        for (var left = seconds; left > 0 || !HeroLives; left -= startBehaviour ? Time.Step : 0) yield return Wait.NextStep;
    }

    /// <summary>A clip of his own from its beginning to its end. In ice he begins none.</summary>
    protected IEnumerator IPlay(string clip, Action<string>? onEvent = null)
    {
        while (!startBehaviour) yield return Wait.NextStep;
        var over = false;
        var entry = skeleton!.Play(clip);
        if (skeleton.EventTime(clip, "glint") >= 0) SoundManager.PlaySoundAt(SoundOf("ready"), Object.Position);
        entry.Event += (_, name) =>
        {
            if (name == "shake") GameController.ShakeCameraWeak();
            else if (name == "glint") Spark();
            onEvent?.Invoke(name);
        };
        entry.Completed += _ => over = true;
        entry.Interrupted += _ => over = true;
        while (!over) yield return Wait.NextStep;
        Rest();
    }

    /// <summary>He has overdone it, and takes what comes, until it is enough.</summary>
    protected IEnumerator IStun(float seconds)
    {
        skeleton!.Play("stun", loop: true);
        yield return IPause(seconds);
        Rest();
    }

    /// <summary>Between two attacks: it ends early when he has lost enough to change.</summary>
    protected IEnumerator IPause(float seconds)
    {
        m_body.Velocity = m_gravity == 0 ? Vector2.Zero : m_body.Velocity with { X = 0 };
        for (var left = seconds; left > 0 && !IsPhaseDue || !HeroLives; left -= startBehaviour ? Time.Step : 0) yield return Wait.NextStep;
    }

    /// <summary>On his feet towards the hero, until he stands before him or something is in the way.</summary>
    protected IEnumerator IRun(string clip, float speed, float near, float most = 4)
    {
        while (!startBehaviour || !HeroLives) yield return Wait.NextStep;
        UpdateDirection();
        var side = m_direction;
        if (MathF.Abs(HeroPlace.X - Object.Position.X) <= near || IsBlocked(side)) yield break;
        if (skeleton!.HasClip($"{clip}-start")) yield return IPlay($"{clip}-start");
        skeleton.Play(clip, loop: true);
        for (var time = 0f; time < most && (HeroPlace.X - Object.Position.X) * side > near && !IsBlocked(side);)
        {
            if (startBehaviour)
            {
                time += Time.Step;
                m_body.Velocity = m_body.Velocity with { X = side * speed };
            }
            yield return Wait.NextStep;
        }
        // Ice gives him back his speed when it melts: only then can he stop.
        while (!startBehaviour) yield return Wait.NextStep;
        m_body.Velocity = m_body.Velocity with { X = 0 };
        if (skeleton.HasClip($"{clip}-end")) yield return IPlay($"{clip}-end");
        Rest();
    }

    /// <summary>Through the air in a bow, to a place that he has chosen. There he stays until he is given weight again.</summary>
    protected IEnumerator IArc(Vector2 to, float height, float speed)
    {
        Weigh(0);
        var from = Object.Position;
        var seconds = Math.Max(Vector2.Distance(from, to) / speed, 0.2f);
        for (var time = 0f; time < seconds;)
        {
            if (startBehaviour)
            {
                time = Math.Min(time + Time.Step, seconds);
                var share = time / seconds;
                m_body.Velocity = (Vector2.Lerp(from, to, share) + new Vector2(0, 4 * height * share * (1 - share)) - Object.Position) / Time.Step;
            }
            yield return Wait.NextStep;
        }
        m_body.Velocity = Vector2.Zero;
    }

    /// <summary>Something runs along the ground from where he has struck, as far as the room goes.</summary>
    protected void SendTrail(Template trail, int side, float from)
    {
        var start = Object.Position + new Vector2(side * from, 0);
        var wall = Physics.Ray(start + Vector2.UnitY, new(side, 0), LongestTrail, GameLayer.Opaque);
        var row = Put(trail, start).Need<STObjectDealDamageTrail>();
        row.UpdateDamage(m_damage, Object);
        row.Init((int)((wall.Hit ? wall.Distance : LongestTrail) / row.Distance), side);
    }

    /// <summary>Something of his that flies or runs. It ends with him.</summary>
    protected EnemyProjectile Shoot(Template template, Vector2 from, Vector2 way, float speed)
    {
        var made = Put(template, from);
        made.Need<STObjectDealDamage>().UpdateDamage(m_damage, Object);
        var shot = made.Need<EnemyProjectile>();
        shot.Target = player?.Object;
        shot.Init(way, speed);
        return shot;
    }

    /// <summary>Something of his in the room. It ends with him.</summary>
    protected SceneObject Put(Template template, Vector2 at)
    {
        var made = Scene.Instantiate(template, Object.Parent, at);
        m_belongings.RemoveAll(static thing => !thing.Alive);
        m_belongings.Add(made);
        return made;
    }

    /// <summary>Where he stands, or will when he has come down.</summary>
    protected Vector2 HeroFloor => Physics.Ray(HeroPlace + Vector2.UnitY, -Vector2.UnitY, 20, GameLayer.HeroGround) is { Hit: true } floor ? floor.Point : HeroPlace;

    protected bool HeroLives => player.IsAlive() && GameModel.m_hp > 0;

    protected void Rest()
    {
        if (!isDead && skeleton!.Current()?.Clip != RestClip) skeleton.Play(RestClip, loop: true);
    }
}
