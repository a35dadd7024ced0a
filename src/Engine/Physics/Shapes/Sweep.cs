using System.Numerics;

namespace Wickward.Engine;

/// <summary>Finds where a convex shape that moves along a straight line meets another one.</summary>
ref struct Sweep
{
    /// <summary>Share of the way at which the shapes meet, 0 to 1.</summary>
    public float Time;
    /// <summary>Direction away from the shape that stands still.</summary>
    public Vector2 Normal;
    /// <summary>The shapes overlapped from the start; then time and normal are not set.</summary>
    public bool Inside;

    Vector2 m_way;
    float m_enter, m_leave;

    public static bool Test(in Convex moving, Vector2 way, in Convex still, out Sweep result)
    {
        result = default;
        if (moving.IsRound && still.IsRound)
        {
            var reach = moving.Radius + still.Radius;
            result.Inside = Vector2.Distance(moving.Corners[0], still.Corners[0]) < reach - Overlap.Slop;
            return result.Inside || result.Corner(moving.Corners[0], way, still.Corners[0], reach, 2);
        }
        if (moving.IsRound && moving.Radius > 0) return result.Round(moving.Corners[0], way, still, moving.Radius);
        if (!still.IsRound) return result.Sides(moving, way, still);
        // Turned round: the circle moves against the way towards the other shape.
        var hit = result.Round(still.Corners[0], -way, moving, still.Radius);
        result.Normal = -result.Normal;
        return hit;
    }

    /// <summary>Tests two shapes with corners: each side is a wall that the other has to pass, and they meet when the last one is passed.</summary>
    bool Sides(in Convex moving, Vector2 way, in Convex still)
    {
        m_way = way;
        m_enter = float.NegativeInfinity;
        m_leave = float.PositiveInfinity;
        Inside = true;
        if (!Sides(still, moving, 1) || moving.Corners.Length > 1 && !Sides(moving, still, -1)) return Inside = false;
        if (Inside) return true;
        if (m_enter > m_leave || m_enter > 1) return false;
        Time = MathF.Max(m_enter, 0);
        return true;
    }

    bool Sides(in Convex owner, in Convex other, float sign)
    {
        var corners = owner.Corners;
        for (var i = 0; i < corners.Length; i++)
        {
            var edge = Vector2.Normalize(corners[i + 1 == corners.Length ? 0 : i + 1] - corners[i]);
            var normal = new Vector2(edge.Y, -edge.X);
            // Both faces of a line are measured from the same corner, so that it has no thickness by rounding.
            if (!Side(other.Low(normal) - Vector2.Dot(corners[corners.Length == 2 ? 0 : i], normal), normal, sign)) return false;
            if (corners.Length == 2 && !Side(other.Low(-edge) + Vector2.Dot(corners[i], edge), -edge, sign)) return false;
        }
        return true;
    }

    bool Side(float distance, Vector2 normal, float sign)
    {
        var speed = Vector2.Dot(m_way, normal) * sign;
        if (distance > -Overlap.Slop)
        {
            Inside = false;
            if (speed >= 0) return false;
        }
        if (speed < 0)
        {
            var time = -distance / speed;
            if (time > m_enter)
            {
                m_enter = time;
                Normal = normal * sign;
            }
        }
        else if (speed > 0) m_leave = MathF.Min(m_leave, -distance / speed);
        return true;
    }

    bool Round(Vector2 centre, Vector2 way, in Convex shape, float radius)
    {
        var closest = shape.Closest(centre);
        Inside = closest == centre && shape.Corners.Length > 2 || Vector2.DistanceSquared(closest, centre) < (radius - Overlap.Slop) * (radius - Overlap.Slop);
        if (Inside) return true;
        var best = 2f;
        var corners = shape.Corners;
        for (var i = 0; i < corners.Length; i++)
        {
            var from = corners[i];
            var edge = corners[i + 1 == corners.Length ? 0 : i + 1] - from;
            var length = edge.Length();
            edge /= length;
            var normal = new Vector2(edge.Y, -edge.X);
            var speed = Vector2.Dot(way, normal);
            if (speed < 0)
            {
                var time = (radius - Vector2.Dot(centre - from, normal)) / speed;
                var along = Vector2.Dot(centre + way * time - from, edge);
                if (time > -Overlap.Slop && time < best && along >= 0 && along <= length)
                {
                    best = time;
                    Normal = normal;
                }
            }
            if (Corner(centre, way, from, radius, best)) best = Time;
        }
        Time = MathF.Max(best, 0);
        return best <= 1;
    }

    /// <summary>Tests a moving point against a circle; true if it gets there before <paramref name="limit"/>.</summary>
    bool Corner(Vector2 point, Vector2 way, Vector2 centre, float radius, float limit)
    {
        var from = point - centre;
        var beyond = from.LengthSquared() - radius * radius;
        var towards = Vector2.Dot(from, way);
        if (towards >= 0) return false;
        var length = way.LengthSquared();
        var root = towards * towards - length * beyond;
        if (root < 0) return false;
        var time = MathF.Max((-towards - MathF.Sqrt(root)) / length, 0);
        if (time > 1 || time >= limit) return false;
        Time = time;
        var normal = from + way * time;
        Normal = radius > 0 ? normal / normal.Length() : -way / MathF.Sqrt(length);
        return true;
    }

    /// <summary>The point at which two shapes touch, in the middle of their common edge.</summary>
    public static Vector2 TouchPoint(in Convex moved, Vector2 shift, in Convex still, Vector2 normal)
    {
        if (still.IsRound) return still.Corners[0] + normal * still.Radius;
        if (moved.IsRound) return moved.Corners[0] + shift - normal * moved.Radius;
        var tangent = new Vector2(-normal.Y, normal.X);
        var (a0, a1) = Front(moved, -normal, tangent);
        var (b0, b1) = Front(still, normal, tangent);
        var along = Vector2.Dot(shift, tangent);
        var middle = (MathF.Max(a0 + along, b0) + MathF.Min(a1 + along, b1)) / 2;
        return normal * still.High(normal) + tangent * middle;
    }

    /// <summary>Range along the tangent that the foremost corners cover.</summary>
    static (float From, float To) Front(in Convex shape, Vector2 normal, Vector2 tangent)
    {
        var front = shape.High(normal) - 1e-3f;
        var (from, to) = (float.MaxValue, float.MinValue);
        foreach (var corner in shape.Corners)
        {
            if (Vector2.Dot(corner, normal) < front) continue;
            var at = Vector2.Dot(corner, tangent);
            from = MathF.Min(from, at);
            to = MathF.Max(to, at);
        }
        return (from, to);
    }
}
