using System.Numerics;

namespace Wickward.Engine;

/// <summary>What the body stands on.</summary>
public sealed partial class Body
{
    /// <summary>Steps in the air after which a body is no longer drawn back to the ground.</summary>
    const int LongestHop = 3;

    bool _onGround;
    int _airSteps = LongestHop;
    int _rideStep;

    /// <summary>The first of its touches in <see cref="Contacts"/>; -1 for none.</summary>
    internal int FirstTouch = -1;

    /// <summary>
    /// For what walks: keeps to slopes and over crests at the speed of level ground, without sliding when it stands. A
    /// vertical speed above 0 takes off. Best with colliders without friction: two circles below, a box above them.
    /// </summary>
    public bool FollowsGround { get; set; }

    /// <summary>Which layers are taken along when they stand on this body.</summary>
    public LayerMask Riders { get; set; } = Physics.AllLayers;

    /// <summary>Straight up from the ground as of the last step; zero in the air and on steep walls.</summary>
    public Vector2 GroundNormal
    {
        get
        {
            var best = new Vector2(0, 0.5f);
            foreach (var touch in new TouchList(this))
                if (touch.Normal.Y > best.Y) best = touch.Normal;
            return best.X == 0 && best.Y == 0.5f ? Vector2.Zero : best;
        }
    }

    /// <summary>Everything solid that the body touched in the last step. The list is emptied first.</summary>
    public void Touches(List<Touch> into)
    {
        into.Clear();
        foreach (var touch in new TouchList(this)) into.Add(touch);
    }

    public bool IsTouching(Body other)
    {
        foreach (var touch in new TouchList(this))
            if (touch.Other.Holder == other) return true;
        return false;
    }

    public bool IsTouching(int layers)
    {
        foreach (var touch in new TouchList(this))
            if ((layers >> touch.Other.Layer & 1) != 0) return true;
        return false;
    }

    bool StandsOn(Body other)
    {
        foreach (var touch in new TouchList(this))
            if (touch.Normal.Y > 0.5f && touch.Other.Holder == other) return true;
        return false;
    }

    void StayOnGround()
    {
        _onGround = false;
        if (!FollowsGround) return;
        if (_velocity.Y > 0.1f || _gravityScale <= 0)
        {
            _airSteps = LongestHop;
            return;
        }
        var (speed, n) = (_own.X, GroundNormal);
        if (n != Vector2.Zero)
        {
            // Along the slope, and a little into it.
            _own = new Vector2(speed - n.X * 2, -speed * n.X / n.Y - n.Y * 2);
            (_onGround, _airSteps) = (true, 0);
        }
        else if (_airSteps < LongestHop && IsOverGround())
        {
            // A crest, not a ledge.
            _own = new Vector2(speed, -10);
            _onGround = true;
            _airSteps++;
        }
        else _airSteps = LongestHop;
    }

    bool IsOverGround()
    {
        if (_colliders.Count == 0) return false;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        var layers = 0;
        foreach (var c in _colliders)
        {
            if (!c.StopsOthers) continue;
            var bounds = c.Bounds;
            (min, max) = (Vector2.Min(min, bounds.Min), Vector2.Max(max, bounds.Max));
            layers |= Layers.SolidWith(c.Layer);
        }
        return Physics.Ray(new((min.X + max.X) / 2, min.Y + 0.05f), -Vector2.UnitY, 0.35f, layers).Hit;
    }

    /// <summary>Speed of what the body stands on.</summary>
    Vector2 FindRide()
    {
        if (_rideStep == Physics.Steps) return _ride;
        _rideStep = Physics.Steps;
        _ride = Vector2.Zero;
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
        return _ride = best;
    }
}
