namespace Wickward.Game;

/// <summary>
/// The hero's body: it turns the player's wishes into speed, feels ground and walls, and knows what he may do at any moment.
/// What is seen and heard of it is the work of <see cref="RLPlayerView"/>.
/// </summary>
public sealed partial class RLPlayerController : Component
{
    RLPlayerStats m_stats = null!;
    RLPlayerView m_view = null!;
    WeaponPlayerView m_weapon = null!;
    TalentPlayerView m_talent = null!;
    Body m_physicBody = null!;
    /// <summary>The collider that monsters push against.</summary>
    Collider m_frictionBox = null!;
    [Live] readonly List<Collider> m_playerColliderBox = [];
    [Live] float m_bodyShare = 1;

    /// <summary>Size of the hero; its sign tells the way that he faced at first.</summary>
    Vector2 m_baseScale;
    /// <summary>Weight from the template, kept apart because a fall or lava changes that of the body for a while.</summary>
    float m_jumpGravityScale;
    float m_fallGravityScale;

    /// <summary>The hero of this floor; null where there is none.</summary>
    public static RLPlayerController? Current => s_current.IsAlive() ? s_current : null;
    static RLPlayerController? s_current;

    public float FaceDirection => Object.LocalScale.X >= 0 ? 1 : -1;
    public bool IsGround => m_stats != null && m_stats.isGround;
    public bool IsDashing => m_stats.isDash;

    bool m_equipmentCanMove => m_weapon.canMove && !m_talent.isBlockMove;
    bool m_canMove => !m_ignoreVelocity && !m_stop && !m_doingSkill && m_equipmentCanMove;
    bool m_stop => Is(RLPlayerState.Lock);
    bool m_doingSkill => Is(RLPlayerState.Skill);
    bool m_hurting => Is(RLPlayerState.Hurt);
    bool m_fighting => Is(RLPlayerState.Fight);
    bool Is(RLPlayerState state) => m_stats.fsm is { } fsm && fsm.Is(state);

    protected override void Awake()
    {
        InputController.leftAction += OnMoveLeft;
        InputController.rightAction += OnMoveRight;
        InputController.releaseMove += OnMoveStop;
        InputController.jumpAction += OnJump;
        InputController.dashAction += OnDash;
        CharacterStatsController.updateModifierEvent += ApplyStats;
        GameController.updateSizeEvent += SetPlayerSize;
        GameController.setPlayerParentEvent += SetPlayerParent;
        GameController.setPlayerPosEvent += SetPlayerPosition;
        GameController.activeInputEvent += OnActiveInput;
        GameController.hitPlayerEvent += OnHurt;
        GameController.updatePlayerImmunityEvent += OnImmunity;
        GameController.killPlayerEvent += OnDead;
        GameController.playerReviveEvent += OnRevive;
        GameController.finishEvent += OnFinish;
        GameController.teleportEvent += OnTeleport;
        GameController.maskTeleClosedEvent += OnMaskTeleClosed;
        GameController.setPlayerPassiveStateEvent += SetPlayerPassiveState;

        s_current = this;
        Object.GetAll(m_playerColliderBox);
        m_baseScale = Object.LocalScale;
        m_jumpGravityScale = m_physicBody.GravityScale;
        m_defaultLinearDrag = m_physicBody.Drag;
        m_useMonsterFriction = RemoteConfig.GetValue<bool>("USE_MONSTER_FRICTION");
        BuildStates();
        GameController.UpdateIsPlayerOnComplete(false);
        ApplyStats();
        OnAwakeJump();
        OnAwakeDash();
    }

    protected override void OnDestroy()
    {
        if (s_current == this) s_current = null;
    }

    /// <summary>Takes over changed stats: size, speed, weight and height of jumps.</summary>
    void ApplyStats()
    {
        GameController.UpdateSize();
        m_fallGravityScale = CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.FallSpeed, m_jumpGravityScale);
        m_targetMoveSpeed = m_baseMoveSpeed * CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.MoveSpeed);
        m_jumpMaintainDuration = CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.JumpMaintainDuration, m_jumpMaintainBaseDuration);
        UpdateMove(false, false);
    }

    void SetPlayerSize(float size)
    {
        Object.LocalScale = new(FaceDirection * size, size);
        m_baseScale = new(size);
        FitBody(1 / Math.Max(size, 1));
    }

    /// <summary>Size for touching walls and ceilings, which for a giant is smaller than the figure.</summary>
    float BodySize => m_baseScale.Y * m_bodyShare;

    /// <summary>Keeps the colliders of a giant at normal size: he is drawn large, but fits through every opening.</summary>
    void FitBody(float share)
    {
        if (share == m_bodyShare) return;
        foreach (var collider in m_playerColliderBox)
        {
            collider.Offset *= share / m_bodyShare;
            if (collider is BoxCollider box) box.Size *= share / m_bodyShare;
            else if (collider is CircleCollider circle) circle.Radius *= share / m_bodyShare;
        }
        m_bodyShare = share;
    }

    void SetPlayerParent(SceneObject? parent) => Object.SetParent(parent, keepWorld: true);

    void SetPlayerPosition(bool isGlobal, Vector2 position)
    {
        if (isGlobal) Object.Position = position;
        else Object.LocalPosition = position;
    }
}
