namespace Wickward.Game;

/// <summary>A platform that travels from node to node and waits at each; what stands on it is carried along.</summary>
public sealed class MovingPlatform : Component, ISized
{
    const float Reached = 0.1f;

    float speed = 1;
    MovingPlatformType platformType;
    /// <summary>Way of the platform, seen from where it stands at first.</summary>
    Vector2[] localNodes = [Vector2.Zero];
    /// <summary>Seconds at each node; the last entry counts for all further ones.</summary>
    float[] waitTimes = [0];

    Vector2[] m_worldNode = [];
    Body m_rigibody = null!;
    int m_current;
    int m_next;
    int m_dir = 1;
    float m_waitTime = -1;
    Vector2 m_velocity;
    bool m_started;
    float m_slowSpeedRatio = 1;

    public Vector2[] worldNode => m_worldNode;
    public bool Started => m_started;
    public Vector2 velocity => m_velocity;

    protected override void Awake()
    {
        m_rigibody = Object.Need<Body>();
        m_worldNode = new Vector2[localNodes.Length];
        for (var i = 0; i < m_worldNode.Length; i++) m_worldNode[i] = Object.ToWorld(localNodes[i]);
    }

    protected override void Start() => Init();

    public void Init()
    {
        m_current = 0;
        m_dir = 1;
        m_next = m_worldNode.Length > 1 ? 1 : 0;
        m_waitTime = WaitAt(0);
        m_started = platformType == MovingPlatformType.PingPong;
    }

    public void MoveForward() => Turn(1);
    public void MoveBackward() => Turn(-1);
    public void StartMoving() => m_started = true;
    public void StopMoving() => m_started = false;
    public void UpdateVelocity(float ratio) => m_slowSpeedRatio = ratio;

    public void ResetPlatform()
    {
        Object.Position = m_worldNode[0];
        Init();
    }

    /// <summary>Turns the leg in progress around.</summary>
    void Turn(int way)
    {
        (m_current, m_next) = (m_next, m_current);
        m_dir = way;
        m_started = true;
    }

    float WaitAt(int node) => waitTimes.Length == 0 ? 0 : waitTimes[Math.Clamp(node, 0, waitTimes.Length - 1)];

    protected override void FixedUpdate()
    {
        m_velocity = Vector2.Zero;
        if (!m_started || m_current == m_next) return;
        if (m_waitTime > 0)
        {
            m_waitTime -= Time.Delta;
            return;
        }
        var way = m_worldNode[Math.Clamp(m_next, 0, m_worldNode.Length - 1)] - Object.Position;
        var distance = way.Length();
        if (distance < Reached)
        {
            m_velocity = way;
            Arrive();
        }
        else m_velocity = way / distance * Math.Min(speed * LevelObjectTools.SpeedUnit * m_slowSpeedRatio * Time.Delta, distance);
        m_rigibody.MoveTo(Object.Position + m_velocity);
    }

    void Arrive()
    {
        m_current = Math.Clamp(m_next, 0, m_worldNode.Length - 1);
        m_waitTime = WaitAt(m_current);
        m_next = m_current + m_dir;
        if (m_next >= 0 && m_next < m_worldNode.Length) return;
        switch (platformType)
        {
            case MovingPlatformType.Elevator: m_started = false; break;
            case MovingPlatformType.Loop: m_next = m_dir > 0 ? 0 : m_worldNode.Length - 1; break;
            default:
                m_dir = -m_dir;
                m_next = m_current + m_dir;
                break;
        }
    }

    /// <summary>Grows the planks; the ends keep their shape.</summary>
    public void SetSize(float size)
    {
        var grows = false;
        foreach (var part in Object.Children)
        {
            if (part.Get<SpriteRenderer>() is not { Mode: SpriteMode.Sliced } picture) continue;
            picture.Size = picture.Size with { X = size };
            grows = true;
        }
        if (!grows) Log.Error($"{Object.FullPath} has only one size");
        else if (Object.Get<BoxCollider>() is { } box) box.Size = box.Size with { X = size };
    }
}
