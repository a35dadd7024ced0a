namespace Wickward.Game;

/// <summary>A stone that flies once along an arc to the place where the floor has put it, and stays. Until then it is hidden.</summary>
public sealed class ObjectCircularMove : Component
{
    /// <summary>Speed in whole ways a second.</summary>
    float m_speed;
    bool m_clockwise;
    /// <summary>Distance of the middle of the arc from the straight way.</summary>
    float m_centerOffset = 3;
    Vector2 localStartPos = Vector2.One;
    string m_audioGo = "obj-circular-move-go";
    [Live] bool m_actived;
    [Live] Vector2 m_endPosition, startPosition;
    [Live] float m_slerpTime;

    protected override void Awake()
    {
        (startPosition, m_endPosition) = (Object.ToWorld(localStartPos), Object.Position);
        Object.Position = startPosition;
        Object.SetActive(false);
    }

    public void UpdateParams(Vector2 start, float speed, float offset, bool clockwise)
    {
        (startPosition, m_speed, m_centerOffset, m_clockwise) = (start, speed, offset, clockwise);
        Object.Position = start;
    }

    public void StartMove()
    {
        m_actived = true;
        SoundManager.PlaySoundAt(m_audioGo, Object.Position);
    }

    protected override void FixedUpdate()
    {
        if (!m_actived) return;
        m_slerpTime += Time.Delta;
        Object.Position = Arc.Along(startPosition, m_endPosition, m_clockwise ? m_centerOffset : -m_centerOffset, m_slerpTime * m_speed);
        if (Vector2.Distance(Object.Position, m_endPosition) < 0.05f) m_actived = false;
    }
}
