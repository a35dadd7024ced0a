namespace Wickward.Game;

/// <summary>Shows the way of a platform: a line, and a mark at each stop.</summary>
public sealed class ObjectIsland : Component
{
    Template m_point = null!;
    LineRenderer m_line = null!;

    protected override void Start()
    {
        var path = Object.Need<MovingPlatform>().worldNode;
        m_line.Object.SetParent(Object.Parent, keepWorld: true);
        m_line.InWorld = true;
        m_line.Points = [.. path];
        m_line.Object.SetActive(true);
        foreach (var node in path) Scene.Instantiate(m_point, Object.Parent).Position = node;
    }
}
