namespace Wickward.Engine;

/// <summary>A round collider. With different scales on the two axes the larger one counts.</summary>
public sealed class CircleCollider : Collider
{
    float m_radius = 0.5f;

    public float Radius
    {
        get => m_radius;
        set
        {
            if (m_radius == value) return;
            m_radius = value;
            Reshape();
        }
    }

    private protected override Part[] Shape(Part[] before)
    {
        var parts = before.Length == 1 ? before : [new Part(this, 1)];
        parts[0].Local[0] = Offset;
        parts[0].LocalRadius = MathF.Abs(m_radius);
        return parts;
    }
}
