namespace Wickward.Engine;

/// <summary>The body's colliders, and whether it is in the world.</summary>
public sealed partial class Body
{
    readonly List<Collider> _colliders = [];
    bool _attached, _joined;

    /// <summary>Made for a collider that has no body; not a component of the object.</summary>
    internal bool IsHidden { get; private init; }
    internal bool InWorld => IsHidden || _attached && _simulated;
    /// <summary>The nearest body above this one.</summary>
    internal Body? Above { get; private set; }

    internal static Body Hidden(SceneObject o) => new() { Object = o, IsHidden = true, _kind = BodyKind.Static };

    internal override void Attach()
    {
        _attached = true;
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
        _attached = false;
        RefreshPresence();
        if (!Removed) return;
        while (_colliders.Count > 0) _colliders[^1].FindHolder();
    }

    internal override void Reparented() => Above = Object.Parent?.GetInParents<Body>(inactive: true);

    internal void Hold(Collider collider) => _colliders.Add(collider);

    internal bool Holds(Collider collider) => _colliders.Contains(collider);

    internal void Release(Collider collider)
    {
        if (!_colliders.Remove(collider)) return;
        // PERF: what falls asleep as a whole keeps its outlines until it wakes again.
        if (IsHidden || Object.ActiveInTree) collider.DropFixtures();
        ShapesChanged();
        if (IsHidden && _colliders.Count == 0) LeaveWorld();
    }

    void RefreshPresence()
    {
        if (InWorld) EnterWorld();
        else LeaveWorld();
        foreach (var c in _colliders) c.RefreshPresence();
    }

    void EnterWorld()
    {
        if (_joined) return;
        _joined = true;
        _placed = false;
        _drawnFrom = _drawnTo = Object.Position;
        Physics.Join(this);
        ShapesChanged();
        SettingsChanged();
    }

    void LeaveWorld()
    {
        if (_joined) Physics.Leave(this);
        _joined = false;
        FirstTouch = -1;
        LeaveSolver();
    }

    /// <summary>Something on it moved, but not by the solver.</summary>
    internal void Follow()
    {
        ShapesChanged();
        // What stands still takes no part in steps until it is moved for the first time.
        if (!IsHidden || _joined || _solver == null || Object.Position == _place && Object.Rotation == _turn) return;
        _joined = true;
        _drawnFrom = _drawnTo = _place;
        Physics.Join(this);
    }

    /// <summary>How high its solid colliders reach.</summary>
    internal (float Bottom, float Top) Height
    {
        get
        {
            var (bottom, top) = (float.MaxValue, float.MinValue);
            foreach (var c in _colliders)
            {
                if (c.IsTrigger) continue;
                var (min, max) = c.Bounds;
                (bottom, top) = (MathF.Min(bottom, min.Y), MathF.Max(top, max.Y));
            }
            return bottom > top ? (Object.Position.Y, Object.Position.Y) : (bottom, top);
        }
    }
}
