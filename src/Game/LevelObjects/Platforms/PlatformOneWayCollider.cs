namespace Wickward.Game;

/// <summary>A plank of any length: what holds is the upper edge of its picture.</summary>
public sealed class PlatformOneWayCollider : Component, ISized
{
    Vector2 m_offset;
    SpriteRenderer m_renderer = null!;
    EdgeCollider m_collider = null!;

    public void SetSize(float size)
    {
        m_renderer.Size = m_renderer.Size with { X = size };
        m_collider.Points = [m_offset - new Vector2(size / 2, 0), m_offset + new Vector2(size / 2, 0)];
    }
}
