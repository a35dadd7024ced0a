namespace Wickward.Game;

/// <summary>
/// A monster on the floors that is no boss. It shows its health in small, reels from blows, pays for its death, and leaves nothing
/// behind.
/// </summary>
public abstract partial class RoomMonster : EnemyBehaviour
{
    protected bool m_activeHpBar = true, m_isAirborneMonster;
    protected MonsterHealthBar? m_healthBar;

    [Live] protected int m_level;

    /// <summary>Name after which its sounds are called.</summary>
    protected abstract string Kind { get; }
    /// <summary>Key of the text that names it.</summary>
    protected abstract string NameKey { get; }
    /// <summary>Text of the name under which quests count it, whatever its rank.</summary>
    protected virtual string CountedAs => NameKey;
    public virtual string MonsterName => Texts.Get(NameKey);
    /// <summary>Shut in with the hero, so that it comes for him wherever he is.</summary>
    [Live] public bool IsInClosedFight { get; set; }
    /// <summary>Whether it sleeps, and does nothing until somebody disturbs it.</summary>
    public virtual bool IsAsleep => false;
    /// <summary>Ends its sleep although nobody has disturbed it.</summary>
    public virtual void Wake() { }

    /// <summary>The monster on an object; null for things, and as long as it has no rank.</summary>
    public static RoomMonster? Of(SceneObject monster) => monster.Get<MonsterController>() is { } ranked ? ranked.CurrentBehavior : monster.Get<RoomMonster>();

    /// <summary>Breaks off what it was about to do and waits for the end of an introduction, in sight of the hero.</summary>
    public void WaitForIntroduction()
    {
        if (isDead || IsStoppedBy(StopReason.Introduction)) return;
        OnFrozen();
        Stop(StopReason.Introduction);
        if (IsAsleep) return;
        UpdateDirection();
        OnResumeAfterHit();
    }

    protected override void Awake()
    {
        base.Awake();
        m_healthBar ??= Object.GetInChildren<MonsterHealthBar>(inactive: true);
        if (audiosHit.Length == 0) audiosHit = [SoundOf("hit")];
        effDead ??= Template.Load("monster-burst");
        if (deadAnimation == "") deadAnimation = "dead";
        if (hitAnimations.Length == 0) hitAnimations = ["hurt"];
        TakeColour("");
        TraitController.equipTraitEvent += TakeColour;
    }

    /// <summary>Turns black when the hero has the habit for it, which he may have picked up when the monster already stood there.</summary>
    void TakeColour(string trait)
    {
        if (TraitBridge.HasTrait("trait-associative-agnosia") && skeleton != null) skeleton.Color = Color.Black;
    }

    protected override void OnDestroy()
    {
        EndTurn();
        // A behaviour that its rank does not use is removed without its object.
        if (!Scene.TearingDown && !Object.Alive) GameController.ObjectDestroyed(Object);
    }

    public override string SoundOf(string act) => Sounds.Exists($"mon-{Kind}-{act}") ? $"mon-{Kind}-{act}" : $"mon-any-{act}";

    protected override void ShowHealth()
    {
        if (!m_activeHpBar || TraitBridge.HasTrait("trait-alexithymia")) return;
        GameController.UpdateEnemyHp(new(MonsterName, m_level, Math.Max(m_currentHP, 0), maxHP));
        m_healthBar?.UpdateHealthBar((float)m_currentHP / maxHP);
    }

    /// <summary>Shows a clip that goes on, without beginning it anew at every step.</summary>
    protected virtual void Show(string clip)
    {
        if (skeleton != null && skeleton.Current()?.Clip != clip) skeleton.Play(clip, loop: true);
    }

    public override bool CheckGrounded() => m_isAirborneMonster || base.CheckGrounded();
}
