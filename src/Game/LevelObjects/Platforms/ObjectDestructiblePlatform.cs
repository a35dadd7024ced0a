using System.Collections;

namespace Wickward.Game;

/// <summary>Wood to stand on and to jump through. A blow breaks it; it grows back.</summary>
public sealed class ObjectDestructiblePlatform : Component
{
    public enum MainState { None = -1, Appear, AppearIdle, Disappear, DisappearIdle }

    float m_respawnDuration = 1;
    SceneObject m_oneWayObj = null!;
    SceneObject[] m_hitTriggerObjs = [];
    Skeleton m_skeleton = null!;
    Template m_disappearEffect = null!;
    string[] m_disappearSounds = [];
    string m_appearSound = "obj-destructible-platform-back";
    [Live] Routine? m_respawnRoutine;
    [Live] MainState m_currentMainState = MainState.None;

    protected override void Awake() => WeaponController.fightActionEvent += OnFight;
    protected override void Start() => SetMainState(MainState.Appear);

    public bool IsAppear() => m_currentMainState is MainState.Appear or MainState.AppearIdle;
    public void AppearObj() => SetMainState(MainState.Appear);
    public void DisappearObj() => SetMainState(MainState.DisappearIdle);

    /// <summary>Changes the state: it can be struck while it still grows, and stood on when it is whole.</summary>
    public void SetMainState(MainState state)
    {
        if (state == m_currentMainState) return;
        m_currentMainState = state;
        foreach (var zone in m_hitTriggerObjs) zone.SetActive(IsAppear());
        m_oneWayObj.SetActive(state == MainState.AppearIdle);
        switch (state)
        {
            case MainState.Appear: m_skeleton.Play("appear").Completed += _ => SetMainState(MainState.AppearIdle); break;
            case MainState.AppearIdle: m_skeleton.Play("appear_idle", loop: true); break;
            case MainState.Disappear: m_skeleton.Play("disappear").Completed += _ => SetMainState(MainState.DisappearIdle); break;
            default: m_skeleton.Play("disappear_idle", loop: true); break;
        }
    }

    public void OnHit(DamageDealerInfo attackerInfor)
    {
        if (!IsAppear()) return;
        DisappearObj();
        DoRespawn();
        PlayDisappearEffect();
    }

    /// <summary>Breaks it when a hero who stands on it strikes: bows and staffs strike too far ahead to meet it.</summary>
    void OnFight()
    {
        const float blow = 0.15f;
        if (HasHero()) Tweens.After(blow, () =>
        {
            if (HasHero()) OnHit(new());
        }).SetTarget(this);
    }

    bool HasHero() => m_currentMainState == MainState.AppearIdle && RLPlayerController.Current is { IsGround: true } hero
        && m_oneWayObj.Need<Collider>() is var surface && surface.Bounds.Max.Y - hero.Object.Position.Y is > -0.1f and < 0.1f
        && hero.Object.Position.X > surface.Bounds.Min.X - 0.4f && hero.Object.Position.X < surface.Bounds.Max.X + 0.4f;

    public void PlayDisappearEffect()
    {
        var effect = Scene.Instantiate(m_disappearEffect, Object.Parent);
        effect.Position = Object.Position;
        Scene.Destroy(effect, 2);
        if (m_disappearSounds.Length > 0) SoundManager.PlaySound(Chance.Pick(m_disappearSounds));
    }

    public void DoRespawn()
    {
        m_respawnRoutine?.Stop();
        m_respawnRoutine = StartRoutine(IRespawn());
    }

    IEnumerator IRespawn()
    {
        yield return Wait.Seconds(m_respawnDuration);
        SoundManager.PlaySoundAt(m_appearSound, Object.Position);
        AppearObj();
    }
}
