using System.Numerics;

namespace Wickward.Engine;

/// <summary>The physics step of dynamic bodies; <see cref="PrepareDriven"/> is that of the others.</summary>
public sealed partial class Body
{
    /// <summary>Units a step above which a change of place counts as a teleport, not as movement.</summary>
    const float LongestWay = 1.5f;

    /// <summary>Place of the object after the last step, as the solver knows it.</summary>
    Vector2 m_place;
    float m_turn;
    /// <summary>Place of the object at the start of this step.</summary>
    Vector2 m_start;
    bool m_placed;

    Vector2 m_force, m_push;
    float m_riseTime;
    bool m_rising;
    /// <summary>
    /// Half of a step's fall comes before the step and half after it, which makes every jump exactly as high as calculated.
    /// A body that lies on something gets its second half in the next step.
    /// </summary>
    float m_fall, m_owedFall;

    /// <summary>Velocity in this step: the body's own, that of what carries it, and both.</summary>
    Vector2 m_own, m_ride, m_whole;
    float m_spin;
    int m_finished;

    /// <summary>Movement in the last step, for triggers that test along it.</summary>
    internal Vector2 Way { get; private set; }

    internal void Prepare(float h)
    {
        m_start = Object.Position;
        if (!m_placed) PutSolver(m_start, Object.Rotation);
        if (m_kind != BodyKind.Dynamic) PrepareDriven(h);
    }

    /// <summary>Prepares a dynamic body, after all others: it may be carried by them.</summary>
    internal void PrepareFalling(float h)
    {
        m_ride = FindRide();
        // A body that stands on the platform it is a child of is carried by physics; its parent's movement must not count twice.
        if ((m_start != m_place || Object.Rotation != m_turn) && (Above == null || m_ride == Vector2.Zero)) PutSolver(m_start, Object.Rotation);
        m_rising = m_riseTime > h / 2;
        m_fall = m_rising ? 0 : Physics.Gravity * m_gravityScale * h / 2;
        m_own = (m_velocity + m_force * (h / m_mass)) / (1 + h * Drag) - new Vector2(0, m_fall + m_owedFall);
        m_owedFall = 0;
        var lifted = m_force.Y * (h / m_mass) > m_fall * 2;
        m_force = Vector2.Zero;
        StayOnGround(lifted);
        if (FreezeX) m_own.X = 0;
        if (FreezeY) m_own.Y = 0;
        m_ride += m_push / h;
        m_push = Vector2.Zero;
        m_whole = m_own + m_ride;
        m_spin = m_freezeRotation ? 0 : AngularVelocity / (1 + h * AngularDrag);
        if (m_solver?.World == null) return;
        m_solver.LinearVelocity = m_whole.ToSolver();
        if (!m_freezeRotation) m_solver.AngularVelocity = m_spin * SolverTypes.Radians;
        m_solver.IsBullet = m_whole.Length() * h > m_thinnest / (Continuous ? 6 : 4);
    }

    /// <summary>Takes place and speed over from the solver. Bodies above in the tree come first, as they take this one along.</summary>
    internal void Finish(float h)
    {
        if (m_finished == Physics.Steps) return;
        m_finished = Physics.Steps;
        Above?.Finish(h);
        if (!InWorld) return;
        if (m_kind == BodyKind.Dynamic) FinishFalling(h);
        else FinishDriven(h);
        Way = Object.Position - m_start;
        NoteDrawing();
    }

    void FinishFalling(float h)
    {
        var (velocity, place, turn, held) = (m_whole, m_start + m_whole * h, m_spin * h, false);
        if (m_solver?.World != null)
        {
            (velocity, place) = (m_solver.LinearVelocity.ToOurs(), m_solver.Position.ToOurs());
            turn = m_freezeRotation ? 0 : m_solver.Rotation / SolverTypes.Radians - m_turn;
            m_spin = m_solver.AngularVelocity / SolverTypes.Radians;
            if ((Continuous || Vector2.DistanceSquared(place, m_start) > 1e-6f) && IsBuriedAt(place)) (place, turn, held) = (ComeOut(place), 0, true);
        }
        if (!m_freezeRotation) AngularVelocity = m_spin;
        var free = velocity == m_whole;
        if (m_ride != Vector2.Zero)
        {
            velocity -= m_ride;
            velocity = new(WithoutRide(velocity.X, m_own.X, m_ride.X), WithoutRide(velocity.Y, m_own.Y, m_ride.Y));
        }
        // Landing on a slope must not turn the fall into sliding.
        if (FollowsGround && !free) velocity.X = Math.Clamp(velocity.X, MathF.Min(m_own.X, 0), MathF.Max(m_own.X, 0));
        if (m_onGround) velocity.Y = 0;
        else if (free) velocity.Y -= m_fall;
        else m_owedFall = m_fall;
        if (m_rising) velocity.Y = m_velocity.Y;
        m_riseTime = m_rising ? m_riseTime - h : 0;
        m_velocity = velocity;
        var reached = place;
        // A frozen axis keeps the body from moving by itself, but platforms carry it.
        if (FreezeX) place.X = FreezeY ? m_start.X : Math.Clamp(place.X, m_start.X + MathF.Min(m_ride.X, 0) * h, m_start.X + MathF.Max(m_ride.X, 0) * h);
        if (FreezeY) place.Y = m_start.Y;
        held |= place != reached;
        if (place != Object.Position) Object.Position = place;
        if (turn != 0) Object.Rotation += turn;
        if (held) PutSolver(place, Object.Rotation);
        if (m_onGround) StepDown(ref place);
        (m_place, m_turn) = (Object.Position, Object.Rotation);
    }

    /// <summary>Own velocity without the ride: a wall that stopped the carried body must not leave it with speed against the ride.</summary>
    static float WithoutRide(float velocity, float own, float ride) =>
        ride > 0 ? MathF.Max(velocity, MathF.Min(own, 0)) : ride < 0 ? MathF.Min(velocity, MathF.Max(own, 0)) : velocity;

    void PutSolver(Vector2 place, float turn)
    {
        m_placed = true;
        (m_place, m_turn) = (place, turn);
        if (m_solver?.World == null) return;
        var at = place.ToSolver();
        m_solver.SetTransformIgnoreContacts(ref at, turn * SolverTypes.Radians);
    }
}
