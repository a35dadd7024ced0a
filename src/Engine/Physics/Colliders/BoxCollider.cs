using System.Numerics;

namespace Wickward.Engine;

/// <summary>A rectangular collider, which turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    Vector2 m_size = Vector2.One;

    public Vector2 Size
    {
        get => m_size;
        set
        {
            if (m_size == value) return;
            m_size = value;
            Reshape();
        }
    }

    private protected override Part[] Shape(Part[] before)
    {
        var parts = before.Length == 1 ? before : [new Part(this, 4)];
        var half = Vector2.Abs(m_size) / 2;
        var corners = parts[0].Local;
        corners[0] = Offset - half;
        corners[1] = Offset + new Vector2(half.X, -half.Y);
        corners[2] = Offset + half;
        corners[3] = Offset + new Vector2(-half.X, half.Y);
        return parts;
    }
}
