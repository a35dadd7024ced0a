namespace Wickward.Game;

/// <summary>Reports when its thing comes into view.</summary>
public sealed class VisibleBubbleUp : Component
{
    Renderer m_renderer = null!;
    [Live] bool m_seen;

    public event Action<VisibleBubbleUp>? objectBecameVisible;

    protected override void Update()
    {
        var (min, max) = m_renderer.Bounds;
        var away = Vector2.Abs((min + max) / 2 - Camera.Position) - (max - min + Camera.View) / 2;
        var seen = away.X < 0 && away.Y < 0;
        if (seen && !m_seen) objectBecameVisible?.Invoke(this);
        m_seen = seen;
    }
}
