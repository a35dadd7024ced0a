using System.Numerics;

namespace Wickward.Engine;

public sealed class BoxCollider : Collider
{
    Vector2 _size = Vector2.One;

    public Vector2 Size
    {
        get => _size;
        set
        {
            if (_size == value) return;
            _size = value;
            Reshape();
        }
    }

    private protected override Part[] Shape(Part[] before)
    {
        var parts = before.Length == 1 ? before : [new Part(this, 4)];
        var half = Vector2.Abs(_size) / 2;
        var corners = parts[0].Local;
        corners[0] = Offset - half;
        corners[1] = Offset + new Vector2(half.X, -half.Y);
        corners[2] = Offset + half;
        corners[3] = Offset + new Vector2(-half.X, half.Y);
        return parts;
    }
}
