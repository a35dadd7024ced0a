namespace Wickward.Game;

/// <summary>A spark that runs around a lamp when the screen stays covered for longer than a moment.</summary>
public sealed class LoadingIcon : Component
{
    /// <summary>Seconds that a screen must stay covered before the spark appears.</summary>
    float m_offsetDelayActiveIconLoadingDuration = 0.25f;
    float m_iconLoadingSpinSpeed = 0.5f, m_iconLoadingFadeInSpeed = 5, m_iconLoadingFadeOutSpeed = 10;
    /// <summary>Shows the spark whenever its object is switched on, without a call of <see cref="Show"/>.</summary>
    bool m_showWithObject;
    UiGroup m_group = null!;
    SceneObject m_iconLoading = null!;

    [Live] bool m_active;
    Tween? m_iconLoadingFadeTween, m_iconLoadingSpinTween;

    protected override void Awake() => m_group.Alpha = 0;

    protected override void OnEnable()
    {
        if (m_showWithObject) Show(0);
    }

    protected override void OnDisable()
    {
        m_active = false;
        m_iconLoadingFadeTween?.Kill();
        m_iconLoadingSpinTween?.Kill();
        m_group.Alpha = 0;
    }

    /// <summary>Shows the spark after the time in which the mask closes, and a moment more.</summary>
    public void Show(float baseDelayDuration)
    {
        if (m_active) return;
        m_active = true;
        Object.SetActive(true);
        DoIconLoadingFading(1, m_iconLoadingFadeInSpeed, baseDelayDuration + m_offsetDelayActiveIconLoadingDuration);
        m_iconLoadingSpinTween?.Kill();
        m_iconLoadingSpinTween = m_iconLoading.RotateBy(-360, m_iconLoadingSpinSpeed).SetEase(Ease.Linear).SetLoops(-1).SetUnscaled();
    }

    public void Hide()
    {
        if (!m_active) return;
        m_active = false;
        if (m_group.Alpha <= 0) Object.SetActive(false);
        else DoIconLoadingFading(0, m_iconLoadingFadeOutSpeed, 0).OnComplete(() => Object.SetActive(false));
    }

    Tween DoIconLoadingFading(float target, float speed, float delay)
    {
        m_iconLoadingFadeTween?.Kill();
        return m_iconLoadingFadeTween = m_group.Fade(target, MathF.Abs(target - m_group.Alpha) / speed).SetEase(Ease.Linear).SetDelay(delay).SetUnscaled();
    }
}
