using System.Numerics;

namespace Wickward.Engine;

/// <summary>What the body touches and stands on, and how walking bodies keep to the ground.</summary>
public sealed partial class Body
{
    bool m_onGround;
    /// <summary>Normal of the ground that <see cref="StepDown"/> found below the feet; zero when it found none.</summary>
    Vector2 m_below;
    OneWay? m_plank;
    int m_plankStep = -2;

    /// <summary>Index of the body's first touch in <see cref="Contacts"/>; -1 for none.</summary>
    internal int FirstTouch = -1;

    /// <summary>
    /// For walking bodies: keeps to slopes and over crests at the speed of level ground, without sliding at rest. A
    /// vertical speed above 0 takes off. Best with colliders without friction: two circles below, a box above them.
    /// </summary>
    public bool FollowsGround { get; set; }

    /// <summary>Normal of the ground under the body after the last step; zero in the air and on steep walls.</summary>
    public Vector2 GroundNormal
    {
        get
        {
            var best = new Vector2(0, 0.5f);
            foreach (var touch in new TouchList(this))
                if (touch.Normal.Y > best.Y) best = touch.Normal;
            return best.X == 0 && best.Y == 0.5f ? m_below : best;
        }
    }

    /// <summary>Everything solid that the body touched in the last step, each side once. The list is emptied first.</summary>
    public void Touches(List<Touch> into)
    {
        into.Clear();
        foreach (var touch in new TouchList(this))
            if (!IsIn(into, touch)) into.Add(touch);
    }

    /// <summary>Whether the list has this touch already: the solver notes those of fast bodies several times in a step.</summary>
    static bool IsIn(List<Touch> touches, in Touch touch)
    {
        foreach (var t in touches)
            if (t.Own == touch.Own && t.Other == touch.Other && Vector2.Dot(t.Normal, touch.Normal) > 0.99f) return true;
        return false;
    }

    public bool IsTouching(int layers)
    {
        foreach (var touch in new TouchList(this))
            if ((layers >> touch.Other.Layer & 1) != 0) return true;
        return false;
    }

    /// <summary>Leads the movement of a walking body along the ground, unless a force lifts it off.</summary>
    void StayOnGround(bool lifted)
    {
        m_onGround = false;
        if (!FollowsGround) return;
        var speed = m_own.X;
        var n = lifted || m_velocity.Y > 0.1f || m_gravityScale <= 0 ? Vector2.Zero : WalkNormal(speed);
        m_below = Vector2.Zero;
        if (n == Vector2.Zero) return;
        m_onGround = true;
        // Along the slope, and a little into it, so that the next step touches it again.
        m_own = new Vector2(speed - n.X * 2, -speed * n.X / n.Y - n.Y * 2);
    }

    /// <summary>Puts a walking body back on ground that falls away behind a crest, so that no gap shows. From a ledge the body falls.</summary>
    void StepDown(ref Vector2 place)
    {
        if (m_own.X == 0 || Below(0.3f) is not { Hit: true } hit || hit.Normal.Y <= 0.5f) return;
        m_below = hit.Normal;
        if (hit.Distance < 0.02f) return;
        place.Y -= hit.Distance - 0.01f;
        PutSolver(place, m_turn);
        Object.Position = place;
    }

    /// <summary>Normal of the ground, or of a slope that begins right ahead.</summary>
    Vector2 WalkNormal(float speed)
    {
        var (normal, at) = (m_below, 0f);
        foreach (var touch in new TouchList(this))
            if (touch.Normal.Y > MathF.Max(normal.Y, 0.5f)) (normal, at) = (touch.Normal, touch.Point.X);
        foreach (var touch in new TouchList(this))
            if (touch.Normal.Y > 0.5f && (touch.Point.X - at) * speed > 0 && (touch.Normal.X - normal.X) * speed < 0) normal = touch.Normal;
        return normal;
    }

    /// <summary>The nearest ground below the body's colliders, down to this depth.</summary>
    RayHit Below(float depth)
    {
        var best = default(RayHit);
        foreach (var c in m_colliders)
            if (c.StopsOthers && Physics.Below(c, depth) is { Hit: true } hit && (!best.Hit || hit.Distance < best.Distance)) best = hit;
        return best;
    }

    /// <summary>
    /// Finds a place outside the ground for a body that was pushed into it by a press or a door: to the solver ground is
    /// only a line, and the body would fall on inside. That is the place before the step, else the nearest free one above.
    /// </summary>
    Vector2 ComeOut(Vector2 place)
    {
        const float step = 0.05f, deepest = 1;
        if (!IsBuriedAt(m_start)) return m_start;
        for (var up = step; up < deepest; up += step)
            if (!IsBuriedAt(place + new Vector2(0, up))) return place + new Vector2(0, up);
        return place;
    }

    bool IsBuriedAt(Vector2 place)
    {
        foreach (var c in m_colliders)
        {
            if (!c.StopsOthers) continue;
            var (min, max) = c.Bounds;
            if (Physics.IsInGround((min + max) / 2 + place - Object.Position, Layers.SolidWith(c.Layer))) return true;
        }
        return false;
    }

    /// <summary>Whether the body stood on this platform in the last step; it goes on standing there even if it sinks in a little.</summary>
    internal bool StandsOn(OneWay platform) => m_plank == platform && m_plankStep >= Physics.Steps - 1;

    internal void NoteStanding(OneWay platform) => (m_plank, m_plankStep) = (platform, Physics.Steps);
}
