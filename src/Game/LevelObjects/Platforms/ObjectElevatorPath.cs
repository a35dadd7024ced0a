namespace Wickward.Game;

/// <summary>A key sends the platform forward, its end sends it back.</summary>
public class ObjectElevatorPath : Component
{
    string m_key = "";
    bool canReset;
    MovingPlatform m_movingPlatform = null!;
    [Live] bool m_state;
    [Live] SceneObject? m_triggerSource;

    protected override void Awake()
    {
        m_movingPlatform = Object.Need<MovingPlatform>();
        GameController.triggerEvent += OnTrigger;
        GameController.buffHeartEvent += OnRevived;
    }

    protected override void OnDestroy()
    {
        GameController.triggerEvent -= OnTrigger;
        GameController.buffHeartEvent -= OnRevived;
    }

    void OnTrigger(string key, bool state, SceneObject? triggerSource)
    {
        if (key != m_key || state == m_state) return;
        m_triggerSource = triggerSource ?? m_triggerSource;
        m_state = state;
        if (state) m_movingPlatform.MoveForward();
        else m_movingPlatform.MoveBackward();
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
