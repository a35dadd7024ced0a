namespace Wickward.Game;

/// <summary>A sliding door: every message with its key opens or shuts it.</summary>
public sealed class ObjectDoor : KeyedObject
{
    float m_time = 1, m_distance = 4;
    bool m_openFirst;
    SceneObject m_door = null!;
    BoxCollider m_collider = null!;
    /// <summary>If set, shows the player what has opened.</summary>
    Glance? m_activeCamera;
    string m_audioOpen = "obj-door-open", m_audioClose = "obj-door-close";
    [Live] bool m_state;
    [Live] float m_height;

    protected override void Awake()
    {
        base.Awake();
        m_state = m_openFirst;
        m_height = m_collider.Size.Y;
        m_door.LocalPosition = m_door.LocalPosition with { Y = m_openFirst ? m_distance : 0 };
        m_collider.Enabled = !m_openFirst;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Tweens.Kill(m_door);
    }

    protected override void OnKey(bool state, SceneObject? triggerSource)
    {
        if (!Object.ActiveInTree) return;
        m_state = !m_state;
        if (m_state) Open();
        else Close();
        m_activeCamera?.Show();
    }

    public void Open()
    {
        SoundManager.PlaySoundAt(m_audioOpen, Object.Position);
        Tweens.Kill(m_door);
        m_door.MoveLocalY(m_distance, m_time).OnUpdate(GiveWay).OnComplete(() => m_collider.Enabled = false);
    }

    public void Close()
    {
        SoundManager.PlaySoundAt(m_audioClose, Object.Position);
        m_collider.Enabled = true;
        Block(0);
        Tweens.Kill(m_door);
        m_door.MoveLocalY(0, m_time);
    }

    /// <summary>Lets the hero through as soon as he fits under the rising door.</summary>
    void GiveWay() => Block(Math.Min(m_door.LocalPosition.Y, m_height - 0.1f));

    void Block(float from)
    {
        m_collider.Size = m_collider.Size with { Y = m_height - from };
        m_collider.Offset = m_collider.Offset with { Y = (m_height + from) / 2 };
    }
}
