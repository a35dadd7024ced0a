using System.Numerics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Wickward.Engine;

/// <summary>A hinge between this body and another, or the world.</summary>
public sealed class Hinge : Component
{
    RevoluteJoint? m_joint;
    Body? m_body, m_connected, m_held, m_heldOther;
    /// <summary>Rotation that counts as 0, kept while the object is switched off.</summary>
    float? m_zero;
    Vector2 m_anchor;
    bool m_useLimits;
    float m_lower, m_upper;

    /// <summary>The other body; null for the world.</summary>
    public Body? Connected { get => m_connected; set { m_connected = value; Rebuild(); } }

    /// <summary>Place of the hinge, in units of this object.</summary>
    public Vector2 Anchor { get => m_anchor; set { m_anchor = value; Rebuild(); } }

    public bool UseLimits { get => m_useLimits; set { m_useLimits = value; ApplyLimits(); } }

    /// <summary>Degrees counter-clockwise from the rotation in which the hinge was switched on.</summary>
    public float Lower { get => m_lower; set { m_lower = value; ApplyLimits(); } }
    public float Upper { get => m_upper; set { m_upper = value; ApplyLimits(); } }

    /// <summary>Degrees from where the hinge was switched on.</summary>
    public float Angle => m_joint == null ? 0 : m_joint.JointAngle / SolverTypes.Radians;

    internal override void Attach()
    {
        m_body = Object.GetInParents<Body>(inactive: true) ?? throw new InvalidOperationException("a hinge needs a body");
        Physics.Hinges.Add(this);
    }

    internal override void Detach()
    {
        Physics.Hinges.Remove(this);
        Release();
        m_body = null;
    }

    void Rebuild()
    {
        if (m_joint != null) Release();
    }

    /// <summary>Makes the joint before a step, as soon as both bodies are in the world.</summary>
    internal void Refresh()
    {
        if (m_joint != null && Physics.World.JointList.Contains(m_joint)) return;
        Release();
        if (!m_body!.InWorld || m_connected is { InWorld: false }) return;
        (m_held, m_heldOther) = (m_body, m_connected);
        var own = m_held.ForHinge();
        var other = m_heldOther?.ForHinge() ?? Physics.Fixed;
        m_zero ??= own.Rotation - other.Rotation;
        m_joint = new RevoluteJoint(other, own, Object.ToWorld(m_anchor).ToSolver(), true) { ReferenceAngle = m_zero.Value };
        ApplyLimits();
        Physics.World.Add(m_joint);
    }

    void Release()
    {
        if (m_joint != null && Physics.World.JointList.Contains(m_joint)) Physics.World.Remove(m_joint);
        m_joint = null;
        if (m_held != null) m_held.Hinges--;
        if (m_heldOther != null) m_heldOther.Hinges--;
        m_held = m_heldOther = null;
    }

    void ApplyLimits()
    {
        if (m_joint == null) return;
        m_joint.SetLimits(MathF.Min(m_lower, m_upper) * SolverTypes.Radians, MathF.Max(m_lower, m_upper) * SolverTypes.Radians);
        m_joint.LimitEnabled = m_useLimits;
    }
}
