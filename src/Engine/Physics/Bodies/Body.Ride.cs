using System.Numerics;

namespace Wickward.Engine;

/// <summary>What carries the body: platforms, lifts, belts, and whatever rides on them.</summary>
public sealed partial class Body
{
    int _rideStep;
    bool _carried;

    /// <summary>Which layers are taken along when they stand on this body.</summary>
    public LayerMask Riders { get; set; } = Physics.AllLayers;

    /// <summary>
    /// Sideways speed that the body keeps in the air from what carried it: a jump on the spot ends on the spot. The next touch ends it.
    /// </summary>
    [Live]
    public float Drift { get; set; }

    /// <summary>Speed of what the body stands on, before a step.</summary>
    Vector2 FindRide()
    {
        if (_rideStep == Physics.Steps) return _ride;
        _rideStep = Physics.Steps;
        _ride = Vector2.Zero;
        return _ride = FirstTouch < 0 ? new Vector2(Drift, 0) : Physics.SomethingCarries ? SpeedBelow() : Vector2.Zero;
    }

    Vector2 SpeedBelow()
    {
        var best = Vector2.Zero;
        foreach (var touch in new TouchList(this))
        {
            if (touch.Normal.Y < 0.5f) continue;
            var below = touch.Other.Holder;
            if (!below.Riders.Has(touch.Own.Layer)) continue;
            var speed = below._kind == BodyKind.Dynamic ? below.FindRide() : below.VelocityAt(touch.Point);
            if (touch.Other.Push is { } push) speed += push.Along(touch.Normal);
            if (speed.LengthSquared() > best.LengthSquared()) best = speed;
        }
        return best;
    }

    /// <summary>
    /// After a step, when its touches are known. Whoever landed on something that moves was given its speed by the blow: from now on that
    /// is the ride, and no movement of his own.
    /// </summary>
    internal void Board()
    {
        var had = _carried;
        if (FirstTouch < 0)
        {
            if (had) Drift = _ride.X;
            _carried = false;
            return;
        }
        var ride = Physics.SomethingCarries ? SpeedBelow() : Vector2.Zero;
        _carried = ride != Vector2.Zero;
        if (_carried && !had) _velocity = new(WithoutGift(_velocity.X + Drift, ride.X), _rising ? _velocity.Y : WithoutGift(_velocity.Y, ride.Y));
        Drift = 0;
    }

    static float WithoutGift(float velocity, float ride) =>
        ride > 0 ? MathF.Max(velocity - ride, MathF.Min(velocity, 0)) : ride < 0 ? MathF.Min(velocity - ride, MathF.Max(velocity, 0)) : velocity;
}
