/*
 * Finds which colliders share area with a box, circle, polygon, point or other collider. A public
 * query first calls Sync, so that moved colliders are up to date, then Parts.Find narrows the
 * table to slots whose boxes touch and whose layer is asked for, and an exact test decides.
 * Queries that fill a list also stamp each collider taken with s_question, so that one made of
 * several parts is listed once. The slots lie in the shared Parts.Found, which the next Find
 * overwrites, so no loop over them may start another query.
 */
using System.Numerics;

namespace Wickward.Engine;

/// <summary>Queries for the colliders in an area. Lists are emptied first; colliders come in the order in which they entered the world.</summary>
public static partial class Physics
{
    /// <summary>
    /// Number of the current list query. Raising it makes the stamps of earlier queries stale at
    /// once, without a pass to clear them.
    /// </summary>
    static int s_question;

    public static void OverlapBox(Vector2 centre, Vector2 size, float degrees, int layers, List<Collider> into, Triggers triggers = Triggers.Take) =>
        Collect(new Convex(BoxCorners(centre, size, degrees, stackalloc Vector2[4])), layers, into, triggers);

    public static void OverlapCircle(Vector2 centre, float radius, int layers, List<Collider> into, Triggers triggers = Triggers.Take) =>
        Collect(new Convex([centre], radius), layers, into, triggers);

    /// <summary>Colliders that overlap a convex outline, whichever way round its corners are given.</summary>
    public static void OverlapPolygon(ReadOnlySpan<Vector2> corners, int layers, List<Collider> into, Triggers triggers = Triggers.Take)
    {
        Span<Vector2> turned = stackalloc Vector2[corners.Length];
        corners.CopyTo(turned);
        var area = 0f;
        // Sums a fan of triangles from the first corner to twice the signed area. Corners (0,0),
        // (0,1), (1,0) give 0 * 0 - 1 * 1 = -1, so they run clockwise and are reversed; the exact
        // tests take the right of each edge as outside.
        for (var i = 2; i < corners.Length; i++)
        {
            var (a, b) = (corners[i - 1] - corners[0], corners[i] - corners[0]);
            area += a.X * b.Y - a.Y * b.X;
        }
        if (area < 0) turned.Reverse();
        Collect(new Convex(turned), layers, into, triggers);
    }

    /// <summary>Colliders that overlap the shape of this one, which may be disabled, as attack areas are. Those of its own body are left out.</summary>
    public static void OverlapCollider(Collider collider, int layers, List<Collider> into, Triggers triggers = Triggers.Take)
    {
        into.Clear();
        Sync();
        s_question++;
        var body = collider.Body;
        foreach (var part in collider.PlacedParts())
        {
            // These parts come from the collider and not from Find, which passes over vanished
            // ones, so that has to be checked here.
            if (part.Vanished || (part.Use & PartUse.Area) == 0) continue;
            var count = Parts.Find(part.Min, part.Max, layers);
            for (var i = 0; i < count; i++)
            {
                var other = Parts[Parts.Found[i]];
                if (other.Owner == collider || body != null && other.Owner.Holder == body) continue;
                if (IsAsked(other, triggers, PartUse.Area) && IsNew(other.Owner) && Overlap.Test(part.Shape, other.Shape)) Take(other.Owner, into);
            }
        }
    }

    /// <summary>
    /// Returns the owner of the first match in table order, or null. A point on the edge of a
    /// polygon counts as inside, one on the rim of a circle does not.
    /// </summary>
    public static Collider? OverlapPoint(Vector2 point, int layers, Triggers triggers = Triggers.Take)
    {
        Sync();
        var count = Parts.Find(point, point, layers);
        for (var i = 0; i < count; i++)
        {
            var part = Parts[Parts.Found[i]];
            if (IsAsked(part, triggers, PartUse.Area) && part.Shape.Contains(point)) return part.Owner;
        }
        return null;
    }

    public static bool AnyInBox(Vector2 centre, Vector2 size, float degrees, int layers, Triggers triggers = Triggers.Leave) =>
        Any(new Convex(BoxCorners(centre, size, degrees, stackalloc Vector2[4])), layers, triggers);

    public static bool AnyInCircle(Vector2 centre, float radius, int layers, Triggers triggers = Triggers.Leave) =>
        Any(new Convex([centre], radius), layers, triggers);

    /// <summary>Whether the point is inside of ground. Works in the middle of a step, as ground does not move.</summary>
    internal static bool IsInGround(Vector2 point, int layers)
    {
        var count = Parts.Find(point, point, layers);
        for (var i = 0; i < count; i++)
        {
            var part = Parts[Parts.Found[i]];
            // Only parts that have an area and nothing else count; ordinary parts also carry
            // Surface and fail this comparison.
            if (part.Use == PartUse.Area && part.Shape.Contains(point)) return true;
        }
        return false;
    }

    /// <summary>
    /// Compares the parts as last placed, pair by pair, without Sync, layers or the table.
    /// </summary>
    internal static bool Overlaps(Collider a, Collider b)
    {
        foreach (var part in a.PlacedParts())
        {
            if (part.Vanished || (part.Use & PartUse.Area) == 0) continue;
            foreach (var other in b.PlacedParts())
                if (!other.Vanished && (other.Use & PartUse.Area) != 0 && Overlap.Test(part.Shape, other.Shape)) return true;
        }
        return false;
    }

    static void Collect(in Convex shape, int layers, List<Collider> into, Triggers triggers)
    {
        into.Clear();
        Sync();
        s_question++;
        var count = Parts.Find(Low(shape), High(shape), layers);
        for (var i = 0; i < count; i++)
        {
            var part = Parts[Parts.Found[i]];
            // IsNew spares the exact test for a collider already listed. The stamp is set only on
            // success, so after one part misses, another part of the same collider can still
            // match.
            if (IsAsked(part, triggers, PartUse.Area) && IsNew(part.Owner) && Overlap.Test(shape, part.Shape)) Take(part.Owner, into);
        }
    }

    static bool Any(in Convex shape, int layers, Triggers triggers)
    {
        Sync();
        var count = Parts.Find(Low(shape), High(shape), layers);
        for (var i = 0; i < count; i++)
        {
            var part = Parts[Parts.Found[i]];
            if (IsAsked(part, triggers, PartUse.Area) && Overlap.Test(shape, part.Shape)) return true;
        }
        return false;
    }

    /// <summary>
    /// Leave demands IsTrigger false, Only demands it true, and Take accepts both. Colliders of
    /// objects no longer alive are passed over even while their parts are in the table.
    /// </summary>
    static bool IsAsked(Part part, Triggers triggers, PartUse use) =>
        (part.Use & use) != 0 && (triggers == Triggers.Take || part.Owner.IsTrigger == (triggers == Triggers.Only)) && part.Owner.Object.Alive;

    static bool IsNew(Collider collider) => collider.Question != s_question;

    static void Take(Collider collider, List<Collider> into)
    {
        collider.Question = s_question;
        into.Add(collider);
    }

    /// <summary>
    /// Corners of the upright box around a shape, radius included: a circle at (3,1) with radius 2
    /// gives (1,-1) and (5,3).
    /// </summary>
    static Vector2 Low(in Convex shape) => new(shape.Low(Vector2.UnitX), shape.Low(Vector2.UnitY));
    static Vector2 High(in Convex shape) => new(shape.High(Vector2.UnitX), shape.High(Vector2.UnitY));

    /// <summary>
    /// Fills the caller's span, which needs room for four, counter-clockwise from the lower left.
    /// Size (4,2) around the origin, unturned, gives (-2,-1), (2,-1), (2,1), (-2,1). Absolute sizes
    /// keep a negative one from reversing that order.
    /// </summary>
    static Span<Vector2> BoxCorners(Vector2 centre, Vector2 size, float degrees, Span<Vector2> corners)
    {
        var (sin, cos) = degrees == 0 ? (0, 1) : MathF.SinCos(degrees * SolverTypes.Radians);
        var right = new Vector2(cos, sin) * (MathF.Abs(size.X) / 2);
        var up = new Vector2(-sin, cos) * (MathF.Abs(size.Y) / 2);
        (corners[0], corners[1], corners[2], corners[3]) = (centre - right - up, centre + right - up, centre + right + up, centre - right + up);
        return corners;
    }
}
