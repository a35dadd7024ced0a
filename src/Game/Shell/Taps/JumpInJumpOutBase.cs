namespace Wickward.Game;

/// <summary>
/// Gives things that are no buttons the feel of one: they shrink while pressed, spring back with a click, and can fade in. Derived classes
/// fade a picture in the world or a part of the interface.
/// </summary>
public abstract partial class JumpInJumpOutBase : Component, IPointerListener
{
    bool m_callBackActive;
    List<Handler> m_onPointerClick = [], m_onPointerDown = [], m_onPointerUp = [];

    bool m_scaleActive = true;
    /// <summary>Sizes while pressed and after it, as shares of the own size.</summary>
    Vector2 m_scaleMinMax = new(0.9f, 1);
    Ease m_easeHold = Ease.OutQuad, m_easeRelease = Ease.OutElastic;
    float m_durationHold = 0.2f, m_durationRelease = 1;

    bool m_fadeOnClickActive;
    Vector2 m_fadingMinMax = new(0.5f, 1);
    Ease m_easeFadingHold = Ease.OutQuad, m_easeFadingRelease = Ease.OutElastic;
    float m_durationFadingHold = 0.2f, m_durationFadingRelease = 1;

    Vector2 m_originalScale;
    Tween? m_scaleSequence;
    protected Tween? fadingOnClickSequence, fadeSequence;

    protected override void Awake() => m_originalScale = Object.LocalScale;

    protected override void OnDestroy()
    {
        m_scaleSequence?.Kill();
        fadingOnClickSequence?.Kill();
        fadeSequence?.Kill();
    }

    public void OnPointerDown()
    {
        Hold();
        if (m_callBackActive) Call(m_onPointerDown);
    }

    public void OnPointerUp()
    {
        Release();
        if (m_callBackActive) Call(m_onPointerUp);
    }

    public void OnPointerClick()
    {
        SoundManager.PlaySound(GameConstant.AUDIO_CLICK);
        if (m_callBackActive) Call(m_onPointerClick);
    }

    static void Call(List<Handler> handlers)
    {
        for (var i = 0; i < handlers.Count; i++) handlers[i].Call();
    }

    public void Hold()
    {
        if (m_scaleActive)
        {
            Object.LocalScale = m_originalScale;
            DoScaling(m_scaleMinMax.X, m_durationHold, m_easeHold);
        }
        if (!m_fadeOnClickActive) return;
        SetFadingValue(m_fadingMinMax.Y);
        DoFadingOnClick(m_fadingMinMax.X, m_durationFadingHold, m_easeFadingHold);
    }

    public void Release()
    {
        if (m_scaleActive) DoScaling(m_scaleMinMax.Y, m_durationRelease, m_easeRelease);
        if (m_fadeOnClickActive) DoFadingOnClick(m_fadingMinMax.Y, m_durationFadingRelease, m_easeFadingRelease);
    }

    public void JumpOut() => Hold();
    public void JumpIn() => Release();

    /// <summary>Changes the size. A motion that still runs jumps to its end first, so that sizes do not drift.</summary>
    void DoScaling(float share, float duration, Ease ease)
    {
        m_scaleSequence?.Complete();
        m_scaleSequence = Object.Scale(m_originalScale * share, duration).SetEase(ease).SetUnscaled();
    }

    protected abstract Tween Fade(float alpha, float duration);
    protected abstract void SetFadingValue(float value);

    protected virtual void DoFadingOnClick(float endValue, float duration, Ease ease)
    {
        fadingOnClickSequence?.Complete();
        fadingOnClickSequence = Fade(endValue, duration).SetEase(ease).SetUnscaled();
    }

    protected virtual void DoFading(float endValue, float duration, Ease ease)
    {
        fadeSequence?.Complete();
        fadeSequence = Fade(endValue, duration).SetEase(ease).SetUnscaled();
    }
}
