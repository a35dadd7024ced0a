namespace Wickward.Game;

/// <summary>Shows the way of something that travels: a line, and a mark at each stop.</summary>
public abstract class PathLine : Component
{
    Template? m_point;
    LineRenderer m_line = null!;

    protected abstract Vector2[] Path { get; }

    protected override void Start()
    {
        m_line.Object.SetParent(Object.Parent, keepWorld: true);
        m_line.InWorld = true;
        m_line.Points = [.. Path];
        m_line.Object.SetActive(true);
        if (m_point == null) return;
        foreach (var node in Path) Scene.Instantiate(m_point, Object.Parent).Position = node;
    }
}
