namespace Wickward.Game;

/// <summary>A line that hangs between two things: its ends stay at them while the rest of it moves.</summary>
public sealed class SpriteShapeLine : Component
{
    SceneObject m_start = null!, m_end = null!;
    LineRenderer m_shape = null!;

    public LineRenderer Shape => m_shape;

    public void UpdateLine()
    {
        m_shape.SetPoint(0, m_shape.Object.ToLocal(m_start.Position));
        m_shape.SetPoint(m_shape.Points.Count - 1, m_shape.Object.ToLocal(m_end.Position));
    }
}
