namespace Wickward.Game;

/// <summary>
/// The hero's weapon hand. Until weapons exist he swings what he carries for practice: three strokes in a row, one in the air,
/// one out of a dash, and nobody gets hurt.
/// </summary>
public sealed class WeaponPlayerView : Component
{
    static readonly string[] s_strokes = ["sword-attack-1", "sword-attack-2", "sword-attack-3"];
    const double c_comboStays = 0.4;

    RLPlayerStats m_playerStats = null!;
    Skeleton m_characterSkeleton = null!;

    int m_combo;
    bool m_bonusFight;
    double m_comboUntil;
    TrackEntry? m_stroke;

    /// <summary>Share of the running speed that a stroke leaves.</summary>
    public float fightMoveRatio => 0.4f;
    public bool canMove => true;

    protected override void Awake() => WeaponController.fightActionEvent += OnFight;
    protected override void OnDestroy() => WeaponController.fightActionEvent -= OnFight;

    void OnFight()
    {
        if (m_playerStats.isDead || m_playerStats.fsm is not { } fsm) return;
        if (fsm.Is(RLPlayerState.Fight)) m_bonusFight = true;
        else if (fsm.Transition(RLPlayerState.Fight)) Strike();
    }

    void Strike()
    {
        m_bonusFight = false;
        if (Time.Now > m_comboUntil) m_combo = 0;
        var onGround = m_playerStats.isGround && !m_playerStats.isDash;
        m_stroke = m_characterSkeleton.Play(m_playerStats.isDash ? "sword-dash-attack" : onGround ? s_strokes[m_combo % s_strokes.Length] : "sword-air-attack");
        if (onGround) m_combo++;
        m_comboUntil = double.PositiveInfinity;
        m_stroke.Event += OnAttackEvent;
        m_stroke.Completed += OnAttackComplete;
    }

    void OnAttackEvent(TrackEntry stroke, string name)
    {
        if (name == "attack") m_playerStats.lockChangeFaceDirection = true;
        if (name != "repeat") return;
        m_playerStats.lockChangeFaceDirection = m_playerStats.isDash;
        Object.SendMessage("UpdateFaceDirection");
        if (m_bonusFight) Strike();
    }

    void OnAttackComplete(TrackEntry stroke)
    {
        if (m_playerStats.fsm!.Is(RLPlayerState.Fight)) m_playerStats.fsm.Transition(RLPlayerState.Other);
    }

    public void OnFightExit()
    {
        m_comboUntil = Time.Now + c_comboStays;
        m_bonusFight = false;
    }

    public void OnPlayerHurt() => m_combo = 0;
    public void OnPlayerLock() { }
    public void OnPlayerJump() { }
    public void OnPlayerDash() { }
    public void OnPlayerDashEnd() { }
    public void OnTouchGround() { }
    public void OnHitWall() { }
}
