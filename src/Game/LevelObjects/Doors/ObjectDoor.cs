using System.Collections;

namespace Wickward.Game;

/// <summary>A sliding door: every message with its key opens or shuts it.</summary>
public sealed class ObjectDoor : KeyedObject
{
    float m_time = 1, m_distance = 4;
    bool m_activeCamera, m_openFirst;
    SceneObject m_door = null!;
    BoxCollider m_collider = null!;
    SceneObject? m_virtualCamera;
    string m_audioOpen = "obj-door-open", m_audioClose = "obj-door-close";
    [Live] bool m_state, m_first, m_holdsInput;

    protected override void Awake()
    {
        base.Awake();
        m_state = m_openFirst;
        m_door.LocalPosition = m_door.LocalPosition with { Y = m_openFirst ? m_distance : 0 };
        m_collider.Enabled = !m_openFirst;
    }

    protected override void OnDisable() => GiveInputBack();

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
        if (m_first || !m_activeCamera || m_virtualCamera == null) return;
        m_first = true;
        StartRoutine(IShow());
    }

    public void Open()
    {
        SoundManager.PlaySoundAt(m_audioOpen, Object.Position);
        Tweens.Kill(m_door);
        m_door.MoveLocalY(m_distance, m_time).OnComplete(() => m_collider.Enabled = false);
    }

    public void Close()
    {
        SoundManager.PlaySoundAt(m_audioClose, Object.Position);
        m_collider.Enabled = true;
        Tweens.Kill(m_door);
        m_door.MoveLocalY(0, m_time);
    }

    /// <summary>The first time, the player is shown what has opened.</summary>
    IEnumerator IShow()
    {
        m_holdsInput = true;
        GameController.ActiveInput(false);
        m_virtualCamera!.SetActive(true);
        yield return Wait.Seconds(m_time + 0.5f);
        m_virtualCamera.SetActive(false);
        GiveInputBack();
    }

    /// <summary>Also when the door goes away while it is shown.</summary>
    void GiveInputBack()
    {
        if (!m_holdsInput) return;
        m_holdsInput = false;
        GameController.ActiveInput(true);
    }
}
