using System.Numerics;

namespace Wickward.Engine;

/// <summary>A shape for contacts and queries. Follows the object's scale, also a negative one and one that grows from 0.</summary>
public abstract partial class Collider : Component
{
    bool m_isTrigger;
    Vector2 m_offset;

    public bool IsTrigger
    {
        get => m_isTrigger;
        set
        {
            if (m_isTrigger == value) return;
            m_isTrigger = value;
            Changed();
        }
    }

    public Vector2 Offset
    {
        get => m_offset;
        set
        {
            if (m_offset == value) return;
            m_offset = value;
            Reshape();
        }
    }

    public float Friction { get; set; } = 0.4f;
    public float Bounce { get; set; }
    /// <summary>Share in the weight of a body with several colliders.</summary>
    public float Density { get; set; } = 1;

    /// <summary>The nearest body on the object or above it.</summary>
    public Body? Body => Attached ? Holder.IsHidden ? null : Holder : Object.GetInParents<Body>(inactive: true);

    /// <summary>World box around the shape.</summary>
    public (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            foreach (var part in PlacedParts())
            {
                min = Vector2.Min(min, part.Min);
                max = Vector2.Max(max, part.Max);
            }
            return min.X > max.X ? (Object.Position, Object.Position) : (min, max);
        }
    }

    public bool Contains(Vector2 point)
    {
        foreach (var part in PlacedParts())
            if ((part.Use & PartUse.Area) != 0 && !part.Vanished && part.Shape.Contains(point)) return true;
        return false;
    }

    /// <summary>Whether two colliders touch: solid ones when they stopped each other in the last step, with a trigger among them when they overlap.</summary>
    public bool IsTouching(Collider other)
    {
        if (!Present || !other.Present) return false;
        return IsTrigger || other.IsTrigger ? Physics.Overlaps(this, other) : Contacts.AreTouching(this, other);
    }
}
