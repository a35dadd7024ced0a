using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Bodies that go their own way. However such a body is moved, by speed, by <see cref="MoveTo"/> or by writing its place,
/// it pushes what is in its way and carries what stands on it.
/// </summary>
public sealed partial class Body
{
    bool _wasMoved;
    float _wholeSpin;

    void PrepareDriven(float h)
    {
        _own = _push / h;
        _spin = 0;
        if (_kind == BodyKind.Kinematic)
        {
            _own += _velocity;
            _spin = AngularVelocity;
        }
        _push = _force = Vector2.Zero;
        (_whole, _wholeSpin) = (_own, _spin);
        if (_solver?.World == null) return;
        var (moved, turned) = (_start - _place, Object.Rotation - _turn);
        if (moved.LengthSquared() > LongestWay * LongestWay || MathF.Abs(turned) > 45) PutSolver(_start, Object.Rotation);
        // Less is rounding.
        else if (MathF.Abs(moved.X) + MathF.Abs(moved.Y) + MathF.Abs(turned) > 1e-4f)
        {
            _whole += moved / h;
            _wholeSpin += turned / h;
        }
        var moves = _whole != Vector2.Zero || _wholeSpin != 0;
        if (moves && _kind == BodyKind.Static && !_wasMoved)
        {
            _wasMoved = true;
            ApplySettings();
        }
        _solver.LinearVelocity = _whole.ToSolver();
        _solver.AngularVelocity = _wholeSpin * SolverTypes.Radians;
        if (moves) Physics.SomethingCarries = true;
    }

    void FinishDriven(float h)
    {
        if (_own != Vector2.Zero) Object.Position += _own * h;
        if (_spin != 0) Object.Rotation += _spin * h;
        if (_solver?.World == null) (_place, _turn) = (Object.Position, Object.Rotation);
        // Rounding errors of the solver must not add up.
        else if (_whole != Vector2.Zero || _wholeSpin != 0) PutSolver(_place + _whole * h, _turn + _wholeSpin * h);
    }

    /// <summary>How fast a point of the body moves.</summary>
    Vector2 VelocityAt(Vector2 point)
    {
        var arm = (point - _place) * (_wholeSpin * SolverTypes.Radians);
        return _whole + new Vector2(-arm.Y, arm.X);
    }
}
