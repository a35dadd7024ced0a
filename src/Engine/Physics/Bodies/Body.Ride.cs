using System.Numerics;

namespace Wickward.Engine;

/// <summary>How the body is carried by what it stands on: platforms, lifts, belts, and other bodies that ride on them.</summary>
public sealed partial class Body
{
    int m_rideStep;
    bool m_carried;

    /// <summary>Layers that are taken along when they stand on this body.</summary>
    public LayerMask Riders { get; set; } = Physics.AllLayers;

    /// <summary>
    /// Sideways speed that the body keeps in the air from what carried it, so that a jump on a platform lands on the same spot.
    /// Ends at the next touch.
    /// </summary>
    [Live]
    public float Drift { get; set; }

    /// <summary>Speed of what the body stands on, before a step.</summary>
    Vector2 FindRide()
    {
        if (m_rideStep == Physics.Steps) return m_ride;
        m_rideStep = Physics.Steps;
        m_ride = Vector2.Zero;
        return m_ride = FirstTouch < 0 ? new Vector2(Drift, 0) : Physics.SomethingCarries ? SpeedBelow() : Vector2.Zero;
    }

    Vector2 SpeedBelow()
    {
        var best = Vector2.Zero;
        foreach (var touch in new TouchList(this))
        {
            if (touch.Normal.Y < 0.5f) continue;
            var below = touch.Other.Holder;
            if (!below.Riders.Has(touch.Own.Layer)) continue;
            var speed = below.m_kind == BodyKind.Dynamic ? below.FindRide() : below.VelocityAt(touch.Point);
            if (touch.Other.Push is { } push) speed += push.Along(touch.Normal);
            if (speed.LengthSquared() > best.LengthSquared()) best = speed;
        }
        return best;
    }

    /// <summary>
    /// Updates after a step what carries the body. Landing on something that moves gave the body its speed: from now on that
    /// counts as the ride and is taken out of the body's own velocity.
    /// </summary>
    internal void Board()
    {
        var had = m_carried;
        if (FirstTouch < 0)
        {
            if (had) Drift = m_ride.X;
            m_carried = false;
            return;
        }
        var ride = Physics.SomethingCarries ? SpeedBelow() : Vector2.Zero;
        m_carried = ride != Vector2.Zero;
        if (m_carried && !had) m_velocity = new(WithoutGift(m_velocity.X + Drift, ride.X), m_rising ? m_velocity.Y : WithoutGift(m_velocity.Y, ride.Y));
        Drift = 0;
    }

    static float WithoutGift(float velocity, float ride) =>
        ride > 0 ? MathF.Max(velocity - ride, MathF.Min(velocity, 0)) : ride < 0 ? MathF.Min(velocity - ride, MathF.Max(velocity, 0)) : velocity;
}
