namespace Wickward.Engine;

/// <summary>The body's colliders, and how it enters and leaves the physics world.</summary>
public sealed partial class Body
{
    readonly List<Collider> m_colliders = [];
    bool m_attached, m_joined;

    /// <summary>True for a body that was made for colliders without one; not a component of the object.</summary>
    internal bool IsHidden { get; private init; }
    internal bool InWorld => IsHidden || m_attached && m_simulated;
    /// <summary>The nearest body above this one.</summary>
    internal Body? Above { get; private set; }

    internal static Body Hidden(SceneObject o) => new() { Object = o, IsHidden = true, m_kind = BodyKind.Static };

    internal override void Attach()
    {
        m_attached = true;
        Above = Object.Parent?.GetInParents<Body>(inactive: true);
        RefreshPresence();
        // A body that is added later takes over the colliders that are there.
        var colliders = Scratch<Collider>.Take();
        Object.GetAllInChildren(colliders);
        foreach (var c in colliders)
            if (c.Attached) c.FindHolder();
        Scratch<Collider>.Give(colliders);
    }

    internal override void Detach()
    {
        m_attached = false;
        RefreshPresence();
        if (!Removed) return;
        while (m_colliders.Count > 0) m_colliders[^1].FindHolder();
    }

    internal override void Reparented() => Above = Object.Parent?.GetInParents<Body>(inactive: true);

    internal void Hold(Collider collider) => m_colliders.Add(collider);

    internal bool Holds(Collider collider) => m_colliders.Contains(collider);

    internal void Release(Collider collider)
    {
        if (!m_colliders.Remove(collider)) return;
        // PERF: when the whole object is switched off, the solver's outlines are kept for the next time.
        if (IsHidden || Object.ActiveInTree) collider.DropFixtures();
        ShapesChanged();
        if (IsHidden && m_colliders.Count == 0) LeaveWorld();
    }

    void RefreshPresence()
    {
        if (InWorld) EnterWorld();
        else LeaveWorld();
        foreach (var c in m_colliders) c.RefreshPresence();
    }

    void EnterWorld()
    {
        if (m_joined) return;
        m_joined = true;
        m_placed = false;
        m_drawnFrom = m_drawnTo = Object.Position;
        Physics.Join(this);
        ShapesChanged();
        SettingsChanged();
    }

    void LeaveWorld()
    {
        if (m_joined) Physics.Leave(this);
        m_joined = false;
        FirstTouch = -1;
        LeaveSolver();
    }

    /// <summary>Takes note that the object or a collider was moved by code, not by the solver.</summary>
    internal void Follow()
    {
        ShapesChanged();
        // A hidden body takes no part in steps until it is moved for the first time.
        if (!IsHidden || m_joined || m_solver == null || Object.Position == m_place && Object.Rotation == m_turn) return;
        m_joined = true;
        m_drawnFrom = m_drawnTo = m_place;
        Physics.Join(this);
    }

    /// <summary>Lowest and highest point of the solid colliders in the world.</summary>
    internal (float Bottom, float Top) Height
    {
        get
        {
            var (bottom, top) = (float.MaxValue, float.MinValue);
            foreach (var c in m_colliders)
            {
                if (c.IsTrigger) continue;
                var (min, max) = c.Bounds;
                (bottom, top) = (MathF.Min(bottom, min.Y), MathF.Max(top, max.Y));
            }
            return bottom > top ? (Object.Position.Y, Object.Position.Y) : (bottom, top);
        }
    }
}
