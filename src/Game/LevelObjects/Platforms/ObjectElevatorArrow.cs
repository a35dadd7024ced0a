namespace Wickward.Game;

/// <summary>A lift that runs as long as somebody stands on its plate, and goes back slowly when he has left. Its arrow tells the way.</summary>
public sealed class ObjectElevatorArrow : Component
{
    /// <summary>Key of the lift; left out, it answers only to its own plate.</summary>
    string m_key = "";
    ObjectSwitchPress m_press = null!;
    /// <summary>Share of its speed on the way back.</summary>
    float m_slowSpeedRatio = 0.2f;
    Skeleton m_figure = null!;
    STMovingPlatform m_movingPlatform = null!;
    [Live] bool m_state, m_checkStop;

    protected override void Awake()
    {
        if (m_key == "") m_key = $"{Object.FullPath} {Object.Position}";
        m_press.SetKey(m_key);
        GameController.ListenFor(m_key, OnKey);
    }

    protected override void Start() => Point(forward: true);

    void OnKey(bool state, SceneObject? triggerSource)
    {
        if (state == m_state) return;
        m_state = state;
        m_checkStop = !state;
        m_movingPlatform.UpdateVelocity(state ? 1 : m_slowSpeedRatio);
        if (state) m_movingPlatform.MoveForward();
        else m_movingPlatform.MoveBackward();
        m_figure.Puppet.SetSkin(state ? "on" : "default");
        Point(state);
    }

    protected override void Update()
    {
        if (!m_checkStop || m_movingPlatform.Started) return;
        m_checkStop = false;
        Point(forward: true);
    }

    /// <summary>Points the arrow along the first part of the way; drawn, it looks to the right.</summary>
    void Point(bool forward)
    {
        var nodes = m_movingPlatform.worldNodes;
        if (nodes.Length < 2) return;
        var way = (nodes[1] - nodes[0]) * (forward ? 1 : -1);
        m_figure.Puppet.Bone("arrow").LocalRotation = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
    }
}
