using System.Collections;

namespace Wickward.Game;

/// <summary>A weapon in the hero's hand: turns presses into swings, chains them into combos, and strikes while a swing is out.</summary>
public abstract partial class WeaponBaseView : Component
{
    /// <summary>Share of the running speed that a swing leaves.</summary>
    protected float m_fightMoveRatio = 1;
    protected float m_weaponHitKnockbackStrength;
    protected float m_timeSaveCombo = 1;
    protected List<WeaponMeleeComboProperty> m_weaponCombos = [];
    protected ProjectileBlockingTier m_projectileBlockingTier;

    protected RLPlayerStats player = null!;
    protected Skeleton skeleton = null!;
    protected Skeleton? weaponSkeleton;
    protected WeaponStatsInfo m_weaponStatsInfo = new();
    protected MeleeAttackInfo[] m_meleeAttackInfos = [];
    protected Dictionary<string, (float mul, float add)> propertyConfigs = [];
    protected bool m_isFighting, m_canHit, m_bonusFight;
    protected int m_combo;
    Routine? m_timerListenFight, m_timerCombo;
    Voice? m_attackAudio;
    TrackEntry? m_stroke;

    public float FightMoveRatio => m_fightMoveRatio;
    public float DashAttackExtension { protected get; set; }
    protected float[] values => m_weaponStatsInfo.values;
    protected bool IsOnFightingState => player.fsm?.Is(RLPlayerState.Fight) == true;

    protected virtual bool HasCombo => m_weaponCombos.Count > 1;
    protected int ComboIndex => m_combo % m_weaponCombos.Count;
    /// <summary>Another step can follow.</summary>
    protected virtual bool ValidCombo => !HasCombo || m_combo < m_weaponCombos.Count - 1;
    protected virtual WeaponMeleeComboProperty AttackProperty => m_weaponCombos[HasCombo && m_combo >= 0 ? ComboIndex : 0];
    protected virtual MeleeAttackInfo AttackInfo => m_meleeAttackInfos[ComboIndex];

    public virtual void Init(RLPlayerStats playerStats, WeaponStatsInfo weaponStatsInfo, Skeleton body, Skeleton? weapon)
    {
        (player, m_weaponStatsInfo, skeleton, weaponSkeleton) = (playerStats, weaponStatsInfo, body, weapon);
        m_canBlockMove = Array.IndexOf(weaponStatsInfo.playerInteractives, WeaponInteractive.BlockMove) >= 0;
        m_canFreezeOnAir = Array.IndexOf(weaponStatsInfo.playerInteractives, WeaponInteractive.FreezeOnAir) >= 0;
        m_playerRigidBody = playerStats.Object.Need<Body>();
        propertyConfigs = EquipmentBridge.GetPropertyConfigs(weaponStatsInfo.weaponType);
        ResetCombo();
        InitMeleeAttackInfo();
    }

    protected abstract void InitMeleeAttackInfo();

    public void ResetCombo()
    {
        m_bonusFight = false;
        m_combo = HasCombo ? -1 : 0;
    }

    public virtual void OnFight()
    {
        if (player.isDash && !AttackProperty.canDashAttack) return;
        if (IsOnFightingState) m_bonusFight = true;
        else if (player.fsm!.Transition(RLPlayerState.Fight)) Fight();
    }

    public virtual void OnCanceledFightButton() { }

    /// <summary>The next step begins.</summary>
    protected virtual void Fight()
    {
        m_bonusFight = false;
        m_isFighting = true;
        player.cancelAttackOnDash = AttackProperty.cancelOnDash;
        player.lockJump = AttackProperty.lockJump;
        m_timerCombo?.Stop();
        m_combo = HasCombo ? m_combo + 1 : 0;
        var (step, clip) = (AttackProperty, ClipOf(AttackProperty));
        skeleton.TimeScale = GetSkeletonTimeScale();
        if (m_stroke != null)
        {
            m_stroke.Event -= OnAttackEvent;
            m_stroke.Completed -= OnAttackComplete;
        }
        m_stroke = skeleton.Play(clip, step.loop);
        m_stroke.Event += OnAttackEvent;
        m_stroke.Completed += OnAttackComplete;
        if (weaponSkeleton == null || !weaponSkeleton.HasClip(clip)) return;
        weaponSkeleton.TimeScale = skeleton.TimeScale;
        weaponSkeleton.Play(clip, step.loop, mix: 0);
    }

    protected virtual string ClipOf(WeaponMeleeComboProperty step) =>
        player.isDash && step.dashAnimation != "" ? step.dashAnimation : !player.isGround && step.airAnimation != "" ? step.airAnimation : step.animation;

    /// <summary>The first step lasts one stroke of the weapon's speed; all others go as much faster or slower.</summary>
    float GetSkeletonTimeScale()
    {
        var speed = ModuleBridge.GetOutputStat(OutputCharacterStatType.AttackSpeed, EquipmentBridge.GetBaseAttackSpeed(m_weaponStatsInfo.weaponType));
        return Math.Max(speed, 0.1f) * skeleton.Duration(m_weaponCombos[0].animation);
    }

    protected virtual void OnAttackEvent(TrackEntry stroke, string name)
    {
        if (!m_isFighting) return;
        switch (name)
        {
            case "attack":
                StartHit();
                DisplayCriticalEffect();
                player.lockChangeFaceDirection = true;
                break;
            case "end_attack": m_canHit = false; break;
            case "repeat": Repeat(); break;
            case "shake": GameController.ShakeCamera(); break;
        }
    }

    void Repeat()
    {
        m_canHit = false;
        player.lockChangeFaceDirection = false;
        player.Object.SendMessage("UpdateFaceDirection");
        if (m_bonusFight && ValidCombo && !player.isDead)
        {
            Fight();
            return;
        }
        if (!ValidCombo) ResetCombo();
        m_timerListenFight?.Stop();
        m_timerListenFight = StartRoutine(IListenFight());
    }

    /// <summary>A press after the swing but before its end goes straight on.</summary>
    IEnumerator IListenFight()
    {
        while (!m_bonusFight) yield return null;
        m_timerListenFight = null;
        Fight();
    }

    protected virtual void StartHit()
    {
        m_canHit = true;
        if (AttackProperty.attackSfx != "") m_attackAudio = SoundManager.PlaySound(AttackProperty.attackSfx);
        RandomizeCrit();
        OnAttack(AttackInfo);
    }

    protected virtual void DisplayCriticalEffect()
    {
        if (weaponSkeleton == null) return;
        var clip = GameAssetManager.api.gameConfig.criticalColorMixAnimation;
        if ((AttackInfo.isWeaponCrit || m_isRandomCrit) && weaponSkeleton.HasClip(clip)) weaponSkeleton.Play(clip, track: 2);
        else weaponSkeleton.Empty(2, 0);
    }

    void OnAttackComplete(TrackEntry stroke)
    {
        if (m_isFighting && !m_bonusFight)
        {
            m_timerListenFight?.Stop();
            player.fsm!.Transition(RLPlayerState.Other);
            m_timerCombo?.Stop();
            if (IsActiveAndEnabled) m_timerCombo = StartRoutine(ICombo());
        }
        player.lockJump = player.cancelAttackOnDash = false;
    }

    IEnumerator ICombo()
    {
        yield return Wait.Seconds(m_timeSaveCombo);
        ResetCombo();
    }

    /// <summary>The swing is over, or something broke it off.</summary>
    public virtual void OnFightExit()
    {
        m_isFighting = m_canHit = false;
        player.lockJump = false;
        skeleton.TimeScale = 1;
        m_timerListenFight?.Stop();
        weaponSkeleton?.Clear(0);
        if (AttackProperty.loop) m_attackAudio?.Stop();
        m_hitAttackTrigger.Clear();
    }

    public virtual void OnPlayerHurt() => ResetCombo();
    public virtual void OnPlayerLock() { }
    public virtual void OnPlayerJump() { }
    public virtual void OnPlayerDash() { }
    public virtual void OnDashEnd() { }
    public virtual void OnTouchGround() { }
    public virtual void OnHitWall() { }
}
