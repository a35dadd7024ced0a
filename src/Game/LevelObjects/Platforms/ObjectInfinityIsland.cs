namespace Wickward.Game;

/// <summary>A chain with boards on it that all go the same way. At its end they come round again, or drop their riders and begin anew.</summary>
public sealed class ObjectInfinityIsland : Component, ISized
{
    Template m_child = null!;
    SceneObject m_islandContainer = null!;
    LineRenderer m_rope = null!;
    float islandSpeed = 1;
    /// <summary>Whether the chain goes on from the last node to the first.</summary>
    bool loop;
    Vector2[] localNodes = [Vector2.Zero];
    int m_amount = 3;
    [Live] Vector2[] m_worldNodes = [];

    public Vector2[] worldNode => m_worldNodes;
    public float Speed => islandSpeed;
    public bool Loops => loop;

    /// <summary>Sets the number of boards.</summary>
    public void SetSize(float size) => m_amount = Math.Max((int)size, 1);

    protected override void Awake()
    {
        m_worldNodes = new Vector2[localNodes.Length];
        for (var i = 0; i < m_worldNodes.Length; i++) m_worldNodes[i] = Object.ToWorld(localNodes[i]);
        m_rope.Points = [.. localNodes];
        if (loop) m_rope.Points.Add(localNodes[0]);
        if (m_worldNodes.Length < 2) return;
        var path = new NodePath(loop ? [.. m_worldNodes, m_worldNodes[0]] : m_worldNodes);
        for (var i = 0; i < m_amount; i++)
        {
            var (place, node) = path.Spread(i, m_amount);
            Scene.Instantiate(m_child, m_islandContainer, place).Need<ObjectIslandInfinityChild>().Init(this, node);
        }
    }
}
