namespace Wickward.Game;

/// <summary>A key sends the platform forward, its end sends it back.</summary>
public class ObjectElevatorPath : KeyedObject
{
    bool canReset;
    MovingPlatform m_movingPlatform = null!;
    Glance? m_activeCamera;
    [Live] bool m_state;
    [Live] SceneObject? m_triggerSource;

    protected override void Awake()
    {
        base.Awake();
        m_movingPlatform = Object.Need<MovingPlatform>();
        GameController.buffHeartEvent += OnRevived;
    }

    protected override void OnKey(bool state, SceneObject? triggerSource)
    {
        if (state == m_state) return;
        m_triggerSource = triggerSource ?? m_triggerSource;
        m_state = state;
        if (state) m_movingPlatform.MoveForward();
        else m_movingPlatform.MoveBackward();
        m_activeCamera?.Show();
    }

    void OnRevived(Vector2 savePoint)
    {
        if (!canReset) return;
        m_state = false;
        if (m_triggerSource.IsAlive()) m_triggerSource.SendMessage("ResetState");
        ResetPlatform(m_movingPlatform);
    }

    protected virtual void ResetPlatform(MovingPlatform platform) { }
}
