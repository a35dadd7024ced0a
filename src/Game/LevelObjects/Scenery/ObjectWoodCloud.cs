namespace Wickward.Game;

/// <summary>A cloud of whole tiles to stand on, with a round end on each side.</summary>
public sealed class ObjectWoodCloud : Component, ISized
{
    float m_colliderOffset = 2;
    SceneObject m_leftPart = null!, m_rightPart = null!;
    SpriteRenderer m_refSizeRenderer = null!;
    EdgeCollider m_collider = null!;

    public void SetSize(float size)
    {
        var middle = MathF.Max(MathF.Floor(size - m_colliderOffset), 1);
        m_refSizeRenderer.Size = m_refSizeRenderer.Size with { X = middle };
        m_leftPart.LocalPosition = new(-middle / 2, 0);
        m_rightPart.LocalPosition = new(middle / 2, 0);
        var half = (middle + m_colliderOffset) / 2;
        m_collider.Points = [new(-half, 0), new(half, 0)];
    }
}
