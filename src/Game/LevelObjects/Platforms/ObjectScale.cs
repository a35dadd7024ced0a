namespace Wickward.Game;

/// <summary>Lets its object grow and shrink. With a key it waits for that, and each further one holds it or lets it go on.</summary>
public sealed class ObjectScale : KeyedObject
{
    Vector2 m_scale = new(1.1f);
    float m_timeScale = 1;
    bool m_loop;
    [Live] bool m_state;
    [Live] Tween? m_tweener;

    protected override void Start()
    {
        if (!HasKey) OnKey(true, null);
    }

    protected override void OnKey(bool state, SceneObject? triggerSource)
    {
        m_state = !m_state;
        if (m_state) Play();
        else Stop();
    }

    public void Play()
    {
        if (m_tweener != null) m_tweener.Resume();
        else m_tweener = Object.Scale(m_scale, m_timeScale).SetEase(Ease.InOutSine).SetLoops(m_loop ? -1 : 1, LoopKind.Yoyo);
    }

    public void Stop() => m_tweener?.Pause();
}
