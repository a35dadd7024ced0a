using System.Numerics;

namespace Wickward.Engine;

/// <summary>How a collider enters, leaves and follows its object in the physics world.</summary>
public abstract partial class Collider
{
    static uint s_lastSerial;

    Part[] m_parts = [];
    int m_placedVersion = -1;
    bool m_shapeless = true;

    /// <summary>The body that the collider belongs to: one in the scene, or a hidden static one.</summary>
    internal Body Holder = null!;
    internal bool Attached { get; private set; }
    /// <summary>Whether the collider takes part in contacts and queries.</summary>
    internal bool Present { get; private set; }
    /// <summary>Number that changes each time the collider enters the world, so that leaving and coming back within a step is noticed.</summary>
    internal uint Serial { get; private set; }
    /// <summary>Layer as noted in the physics tables; the object may already have another.</summary>
    internal int Layer { get; private set; }
    /// <summary>True when moved, changed or new since the last search for trigger contacts.</summary>
    internal bool Fresh;
    /// <summary>Number of the last query that found this collider, so that none reports it twice.</summary>
    internal int Question;
    internal HashSet<Collider>? Ignored;
    internal OneWay? OneWay;
    internal SurfacePush? Push;
    /// <summary>The next collider on the same object.</summary>
    internal Collider? Next;

    internal bool StopsOthers => Present && !m_isTrigger && Layers.SolidWith(Layer) != 0;

    internal override void Attach()
    {
        Attached = true;
        (Next, Object.FirstCollider) = (Object.FirstCollider, this);
        OneWay = Object.Get<OneWay>() is { IsActiveAndEnabled: true } way ? way : null;
        Push = Object.Get<SurfacePush>() is { IsActiveAndEnabled: true } push ? push : null;
        FindHolder();
    }

    internal override void Detach()
    {
        Attached = false;
        if (Object.FirstCollider == this) Object.FirstCollider = Next;
        else
        {
            for (var c = Object.FirstCollider; c != null; c = c.Next)
                if (c.Next == this) c.Next = Next;
        }
        Next = null;
        RefreshPresence();
        Holder.Release(this);
    }

    internal override void Reparented() => FindHolder();

    internal void FindHolder()
    {
        var found = Object.GetInParents<Body>(inactive: true);
        if (Holder != null && (found == Holder || found == null && Holder.IsHidden) && Holder.Holds(this)) return;
        Holder?.Release(this);
        Holder = found ?? (Holder is { IsHidden: true } ? Holder : Body.Hidden(Object));
        Holder.Hold(this);
        // To other colliders this counts as a new contact, as the body is another one.
        if (Present) Leave();
        RefreshPresence();
    }

    internal void RefreshPresence()
    {
        var present = Attached && Holder.InWorld;
        if (present == Present) return;
        if (present) Enter();
        else Leave();
        Holder.ShapesChanged();
    }

    void Enter()
    {
        Present = true;
        Serial = ++s_lastSerial;
        Layer = Object.Layer;
        foreach (var part in PlacedParts()) Physics.Parts.Add(part);
        Physics.Refreshed(this);
    }

    void Leave()
    {
        Present = false;
        foreach (var part in m_parts) Physics.Parts.Remove(part);
    }

    /// <summary>Takes note that size or outline has changed.</summary>
    private protected void Reshape()
    {
        m_shapeless = true;
        Changed();
    }

    private protected void Changed()
    {
        if (!Present) return;
        Place();
        Holder.ShapesChanged();
    }

    /// <summary>Brings layer, boxes and corners up to date with the object.</summary>
    internal void Place()
    {
        if (!Present) return;
        Layer = Object.Layer;
        foreach (var part in PlacedParts())
        {
            if (part.Slot < 0) Physics.Parts.Add(part);
            else Physics.Parts.Update(part);
        }
        Physics.Refreshed(this);
    }

    /// <summary>Takes note that the object was moved, or got another scale or layer.</summary>
    internal void Follow(bool bySolver)
    {
        if (!Present) return;
        Place();
        if (!bySolver) Holder.Follow();
    }

    internal ReadOnlySpan<Part> PlacedParts()
    {
        var version = Object.PlacementVersion;
        if (m_shapeless)
        {
            m_shapeless = false;
            var before = m_parts;
            m_parts = Shape(before);
            if (before != m_parts)
            {
                foreach (var part in before)
                {
                    Physics.Parts.Remove(part);
                    part.DropFixture();
                }
            }
            m_placedVersion = version - 1;
        }
        if (m_placedVersion == version) return m_parts;
        m_placedVersion = version;
        var matrix = Object.LocalToWorld;
        foreach (var part in m_parts) part.Place(matrix);
        return m_parts;
    }

    /// <summary>The parts of the shape with corners in units of the object; reuses the parts from before when they still fit.</summary>
    private protected abstract Part[] Shape(Part[] before);
}
