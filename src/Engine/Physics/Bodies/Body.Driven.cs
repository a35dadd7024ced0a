using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Steps of kinematic and static bodies. However such a body is moved, by speed, by <see cref="MoveTo"/> or by writing its place,
/// it pushes what is in its way and carries what stands on it.
/// </summary>
public sealed partial class Body
{
    bool m_wasMoved;
    float m_wholeSpin;

    void PrepareDriven(float h)
    {
        m_own = m_push / h;
        m_spin = 0;
        if (m_kind == BodyKind.Kinematic)
        {
            m_own += m_velocity;
            m_spin = AngularVelocity;
        }
        m_push = m_force = Vector2.Zero;
        (m_whole, m_wholeSpin) = (m_own, m_spin);
        if (m_solver?.World == null) return;
        var (moved, turned) = (m_start - m_place, Object.Rotation - m_turn);
        if (moved.LengthSquared() > LongestWay * LongestWay || MathF.Abs(turned) > 45) PutSolver(m_start, Object.Rotation);
        // Smaller differences are rounding errors.
        else if (MathF.Abs(moved.X) + MathF.Abs(moved.Y) + MathF.Abs(turned) > 1e-4f)
        {
            m_whole += moved / h;
            m_wholeSpin += turned / h;
        }
        var moves = m_whole != Vector2.Zero || m_wholeSpin != 0;
        if (moves && m_kind == BodyKind.Static && !m_wasMoved)
        {
            m_wasMoved = true;
            ApplySettings();
        }
        m_solver.LinearVelocity = m_whole.ToSolver();
        m_solver.AngularVelocity = m_wholeSpin * SolverTypes.Radians;
        if (moves) Physics.SomethingCarries = true;
    }

    void FinishDriven(float h)
    {
        if (m_own != Vector2.Zero) Object.Position += m_own * h;
        if (m_spin != 0) Object.Rotation += m_spin * h;
        if (m_solver?.World == null) (m_place, m_turn) = (Object.Position, Object.Rotation);
        // Rounding errors of the solver must not add up.
        else if (m_whole != Vector2.Zero || m_wholeSpin != 0) PutSolver(m_place + m_whole * h, m_turn + m_wholeSpin * h);
    }

    /// <summary>Velocity of a point of the body.</summary>
    Vector2 VelocityAt(Vector2 point)
    {
        var arm = (point - m_place) * (m_wholeSpin * SolverTypes.Radians);
        return m_whole + new Vector2(-arm.Y, arm.X);
    }
}
