using System.Numerics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Wickward.Engine;

/// <summary>A hinge between this body and another, or the world.</summary>
public sealed class Hinge : Component
{
    RevoluteJoint? _joint;
    Body? _body, _connected, _held, _heldOther;
    /// <summary>Kept when the object sleeps for a while.</summary>
    float? _zero;
    Vector2 _anchor;
    bool _useLimits;
    float _lower, _upper;

    /// <summary>Null for the world.</summary>
    public Body? Connected { get => _connected; set { _connected = value; Rebuild(); } }

    /// <summary>On this object.</summary>
    public Vector2 Anchor { get => _anchor; set { _anchor = value; Rebuild(); } }

    public bool UseLimits { get => _useLimits; set { _useLimits = value; ApplyLimits(); } }

    /// <summary>Degrees counter-clockwise from the rotation in which the hinge was switched on.</summary>
    public float Lower { get => _lower; set { _lower = value; ApplyLimits(); } }
    public float Upper { get => _upper; set { _upper = value; ApplyLimits(); } }

    /// <summary>Degrees from where the hinge was switched on.</summary>
    public float Angle => _joint == null ? 0 : _joint.JointAngle / SolverTypes.Radians;

    internal override void Attach()
    {
        _body = Object.GetInParents<Body>(inactive: true) ?? throw new InvalidOperationException("a hinge needs a body");
        Physics.Hinges.Add(this);
    }

    internal override void Detach()
    {
        Physics.Hinges.Remove(this);
        Release();
        _body = null;
    }

    void Rebuild()
    {
        if (_joint != null) Release();
    }

    /// <summary>Before each step: bodies may come and go, and the hinge takes hold as soon as both are there.</summary>
    internal void Refresh()
    {
        if (_joint != null && Physics.World.JointList.Contains(_joint)) return;
        Release();
        if (!_body!.InWorld || _connected is { InWorld: false }) return;
        (_held, _heldOther) = (_body, _connected);
        var own = _held.ForHinge();
        var other = _heldOther?.ForHinge() ?? Physics.Fixed;
        _zero ??= own.Rotation - other.Rotation;
        _joint = new RevoluteJoint(other, own, Object.ToWorld(_anchor).ToSolver(), true) { ReferenceAngle = _zero.Value };
        ApplyLimits();
        Physics.World.Add(_joint);
    }

    void Release()
    {
        if (_joint != null && Physics.World.JointList.Contains(_joint)) Physics.World.Remove(_joint);
        _joint = null;
        if (_held != null) _held.Hinges--;
        if (_heldOther != null) _heldOther.Hinges--;
        _held = _heldOther = null;
    }

    void ApplyLimits()
    {
        if (_joint == null) return;
        _joint.SetLimits(MathF.Min(_lower, _upper) * SolverTypes.Radians, MathF.Max(_lower, _upper) * SolverTypes.Radians);
        _joint.LimitEnabled = _useLimits;
    }
}
