using System.Numerics;

namespace Wickward.Engine;

/// <summary>Rays and moving shapes: the colliders they hit. Colliders that a ray or shape starts in are not reported.</summary>
public static partial class Physics
{
    /// <summary>The nearest hit of a ray; <see cref="RayHit.Hit"/> is false when there is none.</summary>
    public static RayHit Ray(Vector2 from, Vector2 direction, float length, int layers, Triggers triggers = Triggers.Leave) =>
        Cast(new Convex([from]), Way(direction, length), layers, triggers, null);

    /// <summary>A ray for finding free space: as <see cref="Ray"/>, but a start inside something counts as a hit there.</summary>
    public static RayHit FreeRay(Vector2 from, Vector2 direction, float length, int layers) =>
        OverlapPoint(from, layers, Triggers.Leave) is { } inside
            ? new RayHit(inside, from, -Vector2.Normalize(direction), 0)
            : Ray(from, direction, length, layers);

    /// <summary>All hits of a ray, one for each collider, nearest first. The list is emptied first.</summary>
    public static void RayAll(Vector2 from, Vector2 direction, float length, int layers, List<RayHit> into, Triggers triggers = Triggers.Leave)
    {
        into.Clear();
        Cast(new Convex([from]), Way(direction, length), layers, triggers, into);
    }

    public static RayHit Line(Vector2 from, Vector2 to, int layers, Triggers triggers = Triggers.Leave) =>
        Cast(new Convex([from]), to - from, layers, triggers, null);

    public static RayHit BoxCast(Vector2 centre, Vector2 size, float degrees, Vector2 direction, float length, int layers, Triggers triggers = Triggers.Leave) =>
        Cast(new Convex(BoxCorners(centre, size, degrees, stackalloc Vector2[4])), Way(direction, length), layers, triggers, null);

    public static RayHit CircleCast(Vector2 centre, float radius, Vector2 direction, float length, int layers, Triggers triggers = Triggers.Leave) =>
        Cast(new Convex([centre], radius), Way(direction, length), layers, triggers, null);

    /// <summary>The ground that a solid collider would land on within this depth.</summary>
    internal static RayHit Below(Collider collider, float depth)
    {
        var best = default(RayHit);
        foreach (var part in collider.PlacedParts())
        {
            var hit = Below(part, depth);
            if (hit.Hit && (!best.Hit || hit.Distance < best.Distance)) best = hit;
        }
        return best;
    }

    /// <summary>The ground below one part. Searches from a little higher, so that a slope into which the foot has sunk is found.</summary>
    static RayHit Below(Part part, float depth)
    {
        const float sunk = 0.1f;
        Span<Vector2> raised = stackalloc Vector2[part.World.Length];
        for (var i = 0; i < raised.Length; i++) raised[i] = part.World[i] + new Vector2(0, sunk);
        var hit = Cast(new Convex(raised, part.Radius), new Vector2(0, -depth - sunk), Layers.SolidWith(part.Owner.Layer), Triggers.Leave, null, part.Owner.Holder);
        return hit with { Distance = hit.Distance - sunk };
    }

    /// <summary>Movement of a ray, limited so that an infinite length can be computed with.</summary>
    static Vector2 Way(Vector2 direction, float length) =>
        direction == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(direction) * MathF.Min(length, 10000);

    static RayHit Cast(in Convex shape, Vector2 way, int layers, Triggers triggers, List<RayHit>? all, Body? without = null)
    {
        if (way == Vector2.Zero) return default;
        Sync();
        var (low, high) = (Low(shape), High(shape));
        var count = Parts.Find(Vector2.Min(low, low + way), Vector2.Max(high, high + way), layers);
        var length = way.Length();
        var best = default(RayHit);
        var nearest = float.MaxValue;
        for (var i = 0; i < count; i++)
        {
            var part = Parts[Parts.Found[i]];
            if (!IsAsked(part, triggers, PartUse.Surface) || part.Owner.Holder == without) continue;
            var front = (part.Use & PartUse.Front) != 0;
            if (front && Vector2.Dot(way, Outwards(part)) > -1e-5f * length) continue;
            if (!Sweep.Test(shape, way, part.Shape, out var sweep) || sweep.Inside) continue;
            if (all == null && sweep.Time >= nearest) continue;
            if (!front && StartsInside(shape, part.Owner)) continue;
            var point = shape.Corners.Length == 1 && shape.Radius == 0 ? shape.Corners[0] + way * sweep.Time
                : Sweep.TouchPoint(shape, way * sweep.Time, part.Shape, sweep.Normal);
            var hit = new RayHit(part.Owner, point, sweep.Normal, sweep.Time * length);
            if (all != null)
            {
                Insert(all, hit);
                continue;
            }
            nearest = sweep.Time;
            best = hit;
        }
        return best;
    }

    static Vector2 Outwards(Part line)
    {
        var edge = line.World[1] - line.World[0];
        return Vector2.Normalize(new Vector2(edge.Y, -edge.X));
    }

    /// <summary>Whether the shape starts in any piece of a collider; at the joint of two pieces, testing only one would miss that.</summary>
    static bool StartsInside(in Convex shape, Collider collider)
    {
        var parts = collider.PlacedParts();
        if (parts.Length == 1) return false;
        foreach (var part in parts)
            if (!part.Vanished && part.World.Length != 2 && Overlap.Test(shape, part.Shape)) return true;
        return false;
    }

    static void Insert(List<RayHit> all, in RayHit hit)
    {
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i].Collider != hit.Collider) continue;
            if (all[i].Distance <= hit.Distance) return;
            all.RemoveAt(i);
            break;
        }
        var at = all.Count;
        while (at > 0 && all[at - 1].Distance > hit.Distance) at--;
        all.Insert(at, hit);
    }
}
