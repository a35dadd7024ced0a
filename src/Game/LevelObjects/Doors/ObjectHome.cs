namespace Wickward.Game;

/// <summary>The way out of a floor. It opens when the hero comes near; going in ends the floor.</summary>
public sealed class ObjectHome : Component
{
    public enum DoorState { None = -1, Close, Open }

    string m_audioOpen = "obj-home-open", m_audioClose = "obj-home-close", m_audioActivate = "obj-home-enter";
    Skeleton m_skeleton = null!;
    string m_closeAnim = "close", m_closeIdleAnim = "close_idle", m_openAnim = "open", m_openIdleAnim = "open_idle";
    [Live] bool m_stop;
    [Live] DoorState m_currentDoorState = DoorState.None;

    public void EnterArea()
    {
        if (!m_stop) SetDoorState(DoorState.Open);
    }

    public void OpenDoor() => SetDoorState(DoorState.Open);
    public void CloseDoor() => SetDoorState(DoorState.Close);

    public void SetDoorState(DoorState state)
    {
        if (state == m_currentDoorState) return;
        m_currentDoorState = state;
        var open = state == DoorState.Open;
        SoundManager.PlaySoundAt(open ? m_audioOpen : m_audioClose, Object.Position);
        m_skeleton.Play(open ? m_openAnim : m_closeAnim);
        m_skeleton.Queue(open ? m_openIdleAnim : m_closeIdleAnim, loop: true);
    }

    /// <summary>Lets out a hero, too, who is revived while he stands in the door.</summary>
    protected override void OnTriggerStay(Collider other) => OnTriggerEnter(other);

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_stop || !other.IsHero() || GameModel.m_hp <= 0 || Scene.First<MapEventRoomEventManagerObject>() is { HasMoreToSay: true }) return;
        m_stop = true;
        GameController.ActiveInput(false);
        GameController.CompleteLevel();
        if (m_audioActivate != "") SoundManager.PlaySoundAt(m_audioActivate, Object.Position);
    }
}
