using System.Numerics;

namespace Wickward.Engine;

/// <summary>One physics step of a body that falls; see also <see cref="PrepareDriven"/> for the others.</summary>
public sealed partial class Body
{
    /// <summary>What moved further than this since the last step was put somewhere else; less was movement.</summary>
    const float LongestWay = 1.5f;

    /// <summary>Where the object was after the last step, as far as the solver knows.</summary>
    Vector2 _place;
    float _turn;
    /// <summary>Where the object is at the start of this step.</summary>
    Vector2 _start;
    bool _placed;

    Vector2 _force, _push;
    float _riseTime;
    bool _rising;
    /// <summary>
    /// Half of a step's fall comes before the step and half after it, which makes every jump exactly as high as calculated.
    /// What lies on something owes the second half until the next step.
    /// </summary>
    float _fall, _owedFall;

    /// <summary>Velocity in this step: the body's own, that of what carries it, and both.</summary>
    Vector2 _own, _ride, _whole;
    float _spin;
    int _finished;

    /// <summary>The way of the last step, for triggers that look along it.</summary>
    internal Vector2 Way { get; private set; }

    internal void Prepare(float h)
    {
        _start = Object.Position;
        if (!_placed) PutSolver(_start, Object.Rotation);
        if (_kind != BodyKind.Dynamic) PrepareDriven(h);
    }

    /// <summary>After everything else knows where it goes, as some of it may carry this one.</summary>
    internal void PrepareFalling(float h)
    {
        _ride = FindRide();
        // What hangs below a moving platform and stands on it is carried by it, not by its place in the tree.
        if ((_start != _place || Object.Rotation != _turn) && (Above == null || _ride == Vector2.Zero)) PutSolver(_start, Object.Rotation);
        _rising = _riseTime > h / 2;
        _fall = _rising ? 0 : Physics.Gravity * _gravityScale * h / 2;
        _own = (_velocity + _force * (h / _mass)) / (1 + h * Drag) - new Vector2(0, _fall + _owedFall);
        _owedFall = 0;
        var lifted = _force.Y * (h / _mass) > _fall * 2;
        _force = Vector2.Zero;
        StayOnGround(lifted);
        if (FreezeX) _own.X = 0;
        if (FreezeY) _own.Y = 0;
        _ride += _push / h;
        _push = Vector2.Zero;
        _whole = _own + _ride;
        _spin = _freezeRotation ? 0 : AngularVelocity / (1 + h * AngularDrag);
        if (_solver?.World == null) return;
        _solver.LinearVelocity = _whole.ToSolver();
        if (!_freezeRotation) _solver.AngularVelocity = _spin * SolverTypes.Radians;
        _solver.IsBullet = Continuous || _whole.Length() * h > _thinnest / 4;
    }

    /// <summary>Takes the new place and speed over. Bodies above come first, as they take this one along.</summary>
    internal void Finish(float h)
    {
        if (_finished == Physics.Steps) return;
        _finished = Physics.Steps;
        Above?.Finish(h);
        if (!InWorld) return;
        if (_kind == BodyKind.Dynamic) FinishFalling(h);
        else FinishDriven(h);
        Way = Object.Position - _start;
        NoteDrawing();
    }

    void FinishFalling(float h)
    {
        var (velocity, place, turn, held) = (_whole, _start + _whole * h, _spin * h, false);
        if (_solver?.World != null)
        {
            (velocity, place) = (_solver.LinearVelocity.ToOurs(), _solver.Position.ToOurs());
            turn = _freezeRotation ? 0 : _solver.Rotation / SolverTypes.Radians - _turn;
            _spin = _solver.AngularVelocity / SolverTypes.Radians;
            if ((Continuous || Vector2.DistanceSquared(place, _start) > 1e-6f) && IsBuriedAt(place)) (place, turn, held) = (ComeOut(place), 0, true);
        }
        if (!_freezeRotation) AngularVelocity = _spin;
        var free = velocity == _whole;
        if (_ride != Vector2.Zero)
        {
            velocity -= _ride;
            velocity = new(WithoutRide(velocity.X, _own.X, _ride.X), WithoutRide(velocity.Y, _own.Y, _ride.Y));
        }
        // Whoever lands on a slope does not slide down with the force of the fall.
        if (FollowsGround && !free) velocity.X = Math.Clamp(velocity.X, MathF.Min(_own.X, 0), MathF.Max(_own.X, 0));
        if (_onGround) velocity.Y = 0;
        else if (free) velocity.Y -= _fall;
        else _owedFall = _fall;
        if (_rising) velocity.Y = _velocity.Y;
        _riseTime = _rising ? _riseTime - h : 0;
        _velocity = velocity;
        held |= FreezeX && place.X != _start.X || FreezeY && place.Y != _start.Y;
        if (FreezeX) place.X = _start.X;
        if (FreezeY) place.Y = _start.Y;
        if (place != Object.Position) Object.Position = place;
        if (turn != 0) Object.Rotation += turn;
        if (held) PutSolver(place, Object.Rotation);
        if (_onGround) StepDown(ref place);
        (_place, _turn) = (Object.Position, Object.Rotation);
    }

    /// <summary>A wall that stops what is carried takes away the ride, and does not throw it back when the ride ends.</summary>
    static float WithoutRide(float velocity, float own, float ride) =>
        ride > 0 ? MathF.Max(velocity, MathF.Min(own, 0)) : ride < 0 ? MathF.Min(velocity, MathF.Max(own, 0)) : velocity;

    void PutSolver(Vector2 place, float turn)
    {
        _placed = true;
        (_place, _turn) = (place, turn);
        if (_solver?.World == null) return;
        var at = place.ToSolver();
        _solver.SetTransformIgnoreContacts(ref at, turn * SolverTypes.Radians);
    }
}
