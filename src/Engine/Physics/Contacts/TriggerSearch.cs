using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Finds out which triggers overlap which colliders, whatever the kinds of their bodies. Tests only what moved or changed,
/// and fast colliders along their whole way.
/// </summary>
static class TriggerSearch
{
    static readonly PairBook s_pairs = new(solid: false);

    public static void Run(List<Collider> fresh)
    {
        s_pairs.Begin();
        foreach (var pair in s_pairs.Old)
            if (!pair.Missed && IsSteady(pair.A) && IsSteady(pair.B)) s_pairs.Add(Pair.Key(pair.A, pair.B), pair);
        foreach (var c in fresh)
        {
            if (!c.Present || !c.Object.Alive) continue;
            var way = IsFast(c) ? c.Holder.Way : Vector2.Zero;
            foreach (var part in c.PlacedParts())
                if ((part.Use & PartUse.Area) != 0 && !part.Vanished) Search(c, part, way);
        }
        foreach (var c in fresh) c.Fresh = false;
        fresh.Clear();
        s_pairs.Compare();
    }

    public static void Report() => s_pairs.Report();

    static bool IsSteady(Collider c) => !c.Fresh && c.Present && c.Object.Alive;

    /// <summary>Whether the collider moved so far in this step that it could have jumped over something.</summary>
    static bool IsFast(Collider c)
    {
        var way = c.Holder.Way;
        if (way == Vector2.Zero) return false;
        if (c.Holder.Continuous) return true;
        var (min, max) = c.Bounds;
        var size = max - min;
        return MathF.Abs(way.X) > size.X / 2 || MathF.Abs(way.Y) > size.Y / 2;
    }

    static void Search(Collider c, Part part, Vector2 way)
    {
        var table = Physics.Parts;
        var count = table.Find(Vector2.Min(part.Min, part.Min - way), Vector2.Max(part.Max, part.Max - way), Layers.MeetingWith(c.Layer), onlyTriggers: !c.IsTrigger);
        for (var i = 0; i < count; i++)
        {
            var other = table[table.Found[i]];
            var o = other.Owner;
            if (o.Holder == c.Holder || o.Object == c.Object || (other.Use & PartUse.Area) == 0) continue;
            if (!o.Object.Alive || c.Ignored?.Contains(o) == true) continue;
            var key = Pair.Key(c, o);
            var overlaps = Overlap.Test(part.Shape, other.Shape);
            var time = 1f;
            if (way != Vector2.Zero && !s_pairs.Had(key) && Met(part, way - o.Holder.Way, other, out var met)) time = met;
            else if (!overlaps) continue;
            s_pairs.Add(key, c.Serial < o.Serial ? new Pair { A = c, B = o, Time = time } : new Pair { A = o, B = c, Time = time });
        }
    }

    /// <summary>Whether and when a part met another on its way, which ends where it is now.</summary>
    static bool Met(Part part, Vector2 way, Part other, out float time)
    {
        Span<Vector2> from = stackalloc Vector2[part.World.Length];
        for (var i = 0; i < from.Length; i++) from[i] = part.World[i] - way;
        var met = Sweep.Test(new Convex(from, part.Radius), way, other.Shape, out var sweep);
        time = sweep.Time;
        return met;
    }

    public static void Clear() => s_pairs.Clear();
}
