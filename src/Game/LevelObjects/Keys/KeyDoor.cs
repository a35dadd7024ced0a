namespace Wickward.Game;

/// <summary>A locked door. It asks for its key whenever the hero touches it, and opens for good when that has come.</summary>
public abstract class KeyDoor : KeyedObject
{
    protected const float Seconds = 0.5f;

    string m_audioOpen = "obj-door-key-open";
    Glance? m_activeCamera;
    /// <summary>The lock into which the key goes.</summary>
    SceneObject m_lock = null!;
    [Live] bool m_stop;

    protected abstract void Open();

    protected override void OnTriggerEnter(Collider other)
    {
        if (!m_stop && other.IsHero()) GameController.ActiveKey(Key, m_lock.Position);
    }

    protected override void OnKey(bool state, SceneObject? triggerSource)
    {
        if (m_stop) return;
        m_stop = true;
        SoundManager.PlaySoundAt(m_audioOpen, Object.Position);
        Open();
        m_activeCamera?.Show();
    }
}
