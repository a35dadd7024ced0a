namespace Wickward.Game;

/// <summary>A zone that does something when the hero walks in: once, or again whenever something wakes it again.</summary>
public abstract class ZoneTrigger : Component
{
    bool m_persistent;
    /// <summary>Works each time that he comes in anew.</summary>
    bool m_again;
    [Live] bool m_stop;

    /// <summary>False while there is nothing to do: the zone waits on.</summary>
    protected virtual bool Ready => true;
    protected abstract void ActivateTrigger();

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_stop || !other.IsHero() || !Ready) return;
        m_stop = true;
        ActivateTrigger();
        if (m_again) return;
        if (m_persistent)
        {
            Object.SetActive(false);
            m_stop = false;
        }
        else Scene.Destroy(Object);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (m_again && other.IsHeroBody()) m_stop = false;
    }
}
