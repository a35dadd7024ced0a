namespace Wickward.Game;

/// <summary>The hero's weapon hand: takes up the current weapon and tells it what happens to its bearer.</summary>
public sealed class WeaponPlayerView : Component
{
    RLPlayerStats m_playerStats = null!;
    Skeleton m_characterSkeleton = null!, m_weaponSkeleton = null!;
    /// <summary>Seconds after a dash in which a swing still counts as one out of it.</summary>
    float m_dashAttackExtensionDuration = 0.3f;
    [Live] readonly Dictionary<Template, WeaponBaseView> m_weaponObjectDic = [];
    [Live] WeaponBaseView? m_weapon;

    public WeaponBaseView? weapon => m_weapon;
    public float fightMoveRatio => m_weapon?.FightMoveRatio ?? 1;
    public bool canMove => m_weapon?.CanMove ?? true;
    bool Is(RLPlayerState state) => m_playerStats.fsm?.Is(state) == true;

    protected override void Awake()
    {
        WeaponController.fightActionEvent += OnFight;
        WeaponController.canceledFightButtonEvent += OnCanceledFightButton;
        WeaponController.updateCurrentWeaponIdEvent += OnUpdateCurrentWeaponId;
        GameController.levelLoadedEvent += Equip;
    }

    protected override void OnDestroy()
    {
        WeaponController.fightActionEvent -= OnFight;
        WeaponController.canceledFightButtonEvent -= OnCanceledFightButton;
        WeaponController.updateCurrentWeaponIdEvent -= OnUpdateCurrentWeaponId;
        GameController.levelLoadedEvent -= Equip;
    }

    protected override void Start() => Equip();

    void OnFight()
    {
        if (!m_playerStats.isDead && !Is(RLPlayerState.Lock) && !Is(RLPlayerState.Hurt)) m_weapon?.OnFight();
    }

    void OnCanceledFightButton()
    {
        if (!m_playerStats.isDead && !Is(RLPlayerState.Lock)) m_weapon?.OnCanceledFightButton();
    }

    void OnUpdateCurrentWeaponId(int weaponId) => Equip();

    void Equip()
    {
        if (m_playerStats.isDead || Is(RLPlayerState.Lock)) return;
        var weaponId = WeaponBridge.GetCurrentWeaponId();
        var config = WeaponModel.config;
        if (config.GetSubType(EquipmentBridge.GetCurrentEquipmentId(weaponId)) is not { } piece || config.GetWeaponStatsInfo(weaponId) is not { } stats) return;
        Take(piece.layout, stats, config.GetWeaponTypeBase(weaponId)?.skeleton);
        m_characterSkeleton.SetSkin(ModuleBridge.GetCurrentClassSkinSkeletonName(), WeaponBridge.GetCurrentWeaponSkeletonName());
    }

    /// <summary>Also for weapons that nobody owns: the test room has some.</summary>
    public void Take(Template layout, WeaponStatsInfo stats, SkeletonData? trail)
    {
        if (m_playerStats.fsm is { } fsm && !fsm.Is(RLPlayerState.Other)) fsm.Transition(RLPlayerState.Other);
        foreach (var other in m_weaponObjectDic.Values) other.Object.SetActive(false);
        if (!m_weaponObjectDic.TryGetValue(layout, out m_weapon))
            m_weaponObjectDic[layout] = m_weapon = Scene.Instantiate(layout, Object).Need<WeaponBaseView>();
        if (trail != null && m_weaponSkeleton.Data != trail) m_weaponSkeleton.Data = trail;
        m_weapon.Object.SetActive(true);
        m_weapon.Init(m_playerStats, stats, m_characterSkeleton, m_weaponSkeleton);
        m_weapon.DashAttackExtension = m_dashAttackExtensionDuration;
    }

    public void OnFightExit() => m_weapon?.OnFightExit();
    public void OnPlayerHurt() => m_weapon?.OnPlayerHurt();
    public void OnPlayerLock() => m_weapon?.OnPlayerLock();
    public void OnPlayerJump() => m_weapon?.OnPlayerJump();
    public void OnPlayerDash() => m_weapon?.OnPlayerDash();
    public void OnPlayerDashEnd() => m_weapon?.OnDashEnd();
    public void OnTouchGround() => m_weapon?.OnTouchGround();
    public void OnHitWall() => m_weapon?.OnHitWall();
}
