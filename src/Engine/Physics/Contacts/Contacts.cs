using System.Numerics;
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Wickward.Engine;

/// <summary>Contacts between solids: noted while the solver works, when nothing may be changed, and reported afterwards.</summary>
static class Contacts
{
    struct Note
    {
        public Pair Pair;
        public Body BodyA, BodyB;
        /// <summary>The next note of the same body, -1 at the end.</summary>
        public int NextA, NextB;
    }

    const float LeastBounce = 3;

    static readonly PairBook s_pairs = new(solid: true);
    static Note[] s_notes = new Note[64];
    static int s_count;

    public static void Begin()
    {
        for (var i = 0; i < s_count; i++) s_notes[i].BodyA.FirstTouch = s_notes[i].BodyB.FirstTouch = -1;
        // An old note would keep its whole level in memory.
        Array.Clear(s_notes, 0, s_count);
        s_count = 0;
    }

    /// <summary>Called by the solver for each contact before it is solved: lets it through, or sets its friction and notes it.</summary>
    public static void Before(Contact contact, ref Manifold old)
    {
        if (contact.Manifold.PointCount == 0) return;
        var (a, b) = ((Collider)contact.FixtureA.Tag, (Collider)contact.FixtureB.Tag);
        var relative = (contact.FixtureA.Body.LinearVelocity - contact.FixtureB.Body.LinearVelocity).ToOurs();
        if (a.Ignored?.Contains(b) == true
            || a.OneWay?.LetsThrough(contact.FixtureA, contact.ChildIndexA, contact.FixtureB, -relative) == true
            || b.OneWay?.LetsThrough(contact.FixtureB, contact.ChildIndexB, contact.FixtureA, relative) == true)
        {
            contact.Enabled = false;
            return;
        }
        contact.Friction = MathF.Sqrt(a.Friction * b.Friction);
        contact.TangentSpeed = (a.Push?.Speed ?? 0) + (b.Push?.Speed ?? 0);
        contact.GetWorldManifold(out var normal, out var points);
        // Without a least speed, things that lie on the ground would never come to rest.
        contact.Restitution = Vector2.Dot(relative, normal.ToOurs()) > LeastBounce ? MathF.Max(a.Bounce, b.Bounce) : 0;
        var point = points[0].ToOurs();
        if (contact.Manifold.PointCount == 2) point = (point + points[1].ToOurs()) / 2;
        if (s_count == s_notes.Length) Array.Resize(ref s_notes, s_count * 2);
        s_notes[s_count++] = new Note { Pair = new Pair { A = a, B = b, Point = point, Normal = normal.ToOurs(), Relative = relative }, BodyA = a.Holder, BodyB = b.Holder };
    }

    /// <summary>Chains the notes of each body after the step, so that it finds its touches.</summary>
    public static void Link()
    {
        // From the back, because each note is put in front of the chain.
        for (var i = s_count - 1; i >= 0; i--)
        {
            ref var note = ref s_notes[i];
            (note.NextA, note.BodyA.FirstTouch) = (note.BodyA.FirstTouch, i);
            (note.NextB, note.BodyB.FirstTouch) = (note.BodyB.FirstTouch, i);
        }
    }

    public static void Report()
    {
        s_pairs.Begin();
        for (var i = 0; i < s_count; i++)
        {
            ref var note = ref s_notes[i];
            // PERF: most contacts have no component that listens.
            if (!Hears(note.Pair.A) && !Hears(note.Pair.B)) continue;
            var pair = note.Pair;
            if (pair.A.Serial > pair.B.Serial)
                pair = pair with { A = pair.B, B = pair.A, Normal = -pair.Normal, Relative = -pair.Relative };
            s_pairs.Add(Pair.Key(pair.A, pair.B), pair);
        }
        s_pairs.Compare();
        s_pairs.Report();
    }

    static bool Hears(Collider c) => ((c.Object.Hears | c.Holder.Object.Hears) & Callbacks.Collisions) != 0;

    public static bool AreTouching(Collider a, Collider b)
    {
        foreach (var touch in new TouchList(a.Holder.Kind == BodyKind.Dynamic ? a.Holder : b.Holder))
            if (touch.Own == a && touch.Other == b || touch.Own == b && touch.Other == a) return true;
        return false;
    }

    /// <summary>A touch as the body sees it, and the next one.</summary>
    public static Touch Take(Body body, ref int index)
    {
        ref var note = ref s_notes[index];
        var pair = note.Pair;
        if (note.BodyA == body)
        {
            index = note.NextA;
            return new Touch(pair.A, pair.B, pair.Point, -pair.Normal);
        }
        index = note.NextB;
        return new Touch(pair.B, pair.A, pair.Point, pair.Normal);
    }

    public static void Clear()
    {
        Begin();
        s_pairs.Clear();
    }
}
