namespace Wickward.Game;

/// <summary>A picture that fades, by itself or on its key; each further message holds it or lets it go on.</summary>
public sealed class ObjectFade : KeyedObject
{
    float m_timeFade = 1;
    bool m_loop;
    /// <summary>Alpha from 0 to 255: where it fades to, and where it starts.</summary>
    Vector2 m_fadeRange = new(0, 255);
    [Live] bool m_state;
    [Live] Tween? m_tweener;
    SpriteRenderer? m_spriteRenderer;

    protected override void Awake()
    {
        base.Awake();
        m_spriteRenderer ??= Get<SpriteRenderer>();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        m_tweener?.Kill();
    }

    protected override void Start()
    {
        if (HasKey) return;
        m_state = true;
        Play();
    }

    protected override void OnKey(bool state, SceneObject? triggerSource)
    {
        m_state = !m_state;
        if (m_state) Play();
        else Stop();
    }

    public void Play()
    {
        if (m_spriteRenderer == null) return;
        if (m_tweener != null)
        {
            m_tweener.Resume();
            return;
        }
        m_spriteRenderer.Color = m_spriteRenderer.Color.WithAlpha(m_fadeRange.Y / 255);
        m_tweener = m_spriteRenderer.Fade(m_fadeRange.X / 255, m_timeFade).SetEase(Ease.InOutSine);
        if (m_loop) m_tweener.SetLoops(-1, LoopKind.Yoyo);
    }

    public void Stop() => m_tweener?.Pause();
}
