namespace Wickward.Game;

/// <summary>Effects over the whole picture of a run: red edges when the hero is hit, a spotlight while the hero panics or dies, a world without colours.</summary>
public sealed class CameraEffect : Component
{
    const float SpotlightTime = 0.5f;
    /// <summary>Radius of the light in units: around a panicking hero, at the moment of death, and at its end.</summary>
    const float Around = 3, Open = 17, Closed = 2.1f;
    const float DeathTime = 1.3f;

    float m_targetSpotlightIntensity = 1, m_damageVignetteTweenDuration = 0.2f;

    bool m_spotlightActive;
    SceneObject? m_target;
    Vector2 m_offset;
    /// <summary>Seconds until the spotlight ends by itself; 0 to wait for a call.</summary>
    float m_timer;
    /// <summary>Heartbeat while the panic light is on.</summary>
    Voice m_panic;
    Tween? m_spotlightTween, m_visibilityTween, m_reachTween;

    protected override void Awake()
    {
        TakeColours("");
        TraitController.equipTraitEvent += TakeColours;
        GameController.spotlightToggleEvent += ToggleSpotlightEffect;
        GameController.damageVignetteEvent += PlayDamageVignetteEffect;
        GameController.playerOnDeadEvent += CloseIn;
        GameController.playerReviveEvent += OpenUp;
        CutSceneController.nextActionEvent += OnNextAction;
    }

    protected override void OnDestroy()
    {
        PutOut();
        m_visibilityTween?.Kill();
        SetVisibility(0);
        ScreenEffects.Grey = 0;
    }

    /// <summary>Ends the spotlight without fading.</summary>
    void PutOut()
    {
        m_panic.Stop();
        m_spotlightTween?.Kill();
        m_reachTween?.Kill();
        (m_reachTween, m_spotlightActive, m_timer) = (null, false, 0);
        ScreenEffects.SpotlightRadius = Around;
        SetIntensity(0);
    }

    /// <summary>Ends the spotlight of a dead hero when a cut-scene begins, which has lights of its own.</summary>
    void OnNextAction()
    {
        if (MainModel.inCutscene && m_reachTween != null) PutOut();
    }

    void TakeColours(string trait) => ScreenEffects.Grey = TraitBridge.HasTrait("trait-colorblind") ? 1 : 0;
    static void SetIntensity(float value) => ScreenEffects.Spotlight = value;
    static void SetVisibility(float value) => ScreenEffects.DamageEdge = value;

    void ToggleSpotlightEffect(bool active, SceneObject? target, Vector2 offset, float delayDeactive)
    {
        if (active)
        {
            (m_target, m_offset, m_timer) = (target, offset, delayDeactive);
            if (m_spotlightActive) return;
            m_spotlightActive = true;
            m_panic = Sounds.Play("trait-panic-loop");
            FadeSpotlight(m_targetSpotlightIntensity);
        }
        else if (m_spotlightActive)
        {
            m_spotlightActive = false;
            m_timer = 0;
            m_panic.FadeOut(SpotlightTime);
            FadeSpotlight(0);
        }
    }

    /// <summary>Fades from the present strength, as a jump to full strength would flash.</summary>
    Tween FadeSpotlight(float to)
    {
        m_spotlightTween?.Kill();
        return m_spotlightTween = Tweens.Value(ScreenEffects.Spotlight, to, SpotlightTime, SetIntensity).SetTarget(this);
    }

    /// <summary>Draws the light in around the dying hero.</summary>
    void CloseIn()
    {
        if (RLPlayerController.Current is not { } hero) return;
        (m_target, m_offset, m_timer, m_spotlightActive) = (hero.Object, Vector2.UnitY, 0, true);
        FadeSpotlight(m_targetSpotlightIntensity).SetUnscaled();
        Reach(Open, Closed, DeathTime, Ease.OutCubic);
    }

    void OpenUp()
    {
        if (m_reachTween == null) return;
        Reach(ScreenEffects.SpotlightRadius, Open, SpotlightTime, Ease.InQuad).OnComplete(() => ScreenEffects.SpotlightRadius = Around);
        m_reachTween = null;
        ToggleSpotlightEffect(false, null, default, 0);
    }

    Tween Reach(float from, float to, float seconds, Ease ease)
    {
        m_reachTween?.Kill();
        return m_reachTween = Tweens.Value(from, to, seconds, static reach => ScreenEffects.SpotlightRadius = reach).SetTarget(this).SetEase(ease).SetUnscaled();
    }

    protected override void LateUpdate()
    {
        if (ScreenEffects.Spotlight <= 0) return;
        if (m_target.IsAlive()) ScreenEffects.SpotlightAt = m_target.DrawPosition + m_offset;
        else ToggleSpotlightEffect(false, null, default, 0);
        if (m_timer <= 0) return;
        m_timer -= Time.Delta;
        if (m_timer <= 0) ToggleSpotlightEffect(false, null, default, 0);
    }

    /// <summary>Shows the red edges. In real time, as a hit can slow the game down.</summary>
    void PlayDamageVignetteEffect(float duration)
    {
        m_visibilityTween?.Kill();
        var fade = m_damageVignetteTweenDuration;
        m_visibilityTween = Tweens.Value(0, duration, duration, passed => SetVisibility(Math.Clamp(Math.Min(passed, duration - passed) / fade, 0, 1)))
            .SetTarget(this).SetEase(Ease.Linear).SetUnscaled();
    }
}
