using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;

namespace Wickward.Engine;

/// <summary>The steps of the physics world, and the lists of those that take part.</summary>
public static partial class Physics
{
    static readonly List<Body> s_bodies = [], s_changed = [];
    static readonly List<SceneObject> s_moved = [];
    static readonly List<Collider> s_fresh = [];

    internal static World World { get; private set; } = NewWorld();
    internal static PartTable Parts { get; private set; } = new();
    /// <summary>Body that never moves, for hinges between a body and the world.</summary>
    internal static nkast.Aether.Physics2D.Dynamics.Body Fixed { get; private set; } = NewFixed();
    internal static List<Hinge> Hinges { get; } = [];
    internal static List<AreaEffect> AreaEffects { get; } = [];
    internal static int Belts;
    internal static int Steps { get; private set; }
    /// <summary>True when a platform or belt moves in this step; else bodies need not look for what carries them.</summary>
    internal static bool SomethingCarries;

    /// <summary>A fixed step: bodies move, then contacts and triggers are reported. Called by the game loop.</summary>
    internal static void Advance()
    {
        const float h = Time.Step;
        Steps++;
        Parts.Tidy();
        Sync();
        foreach (var effect in AreaEffects) effect.Step();
        for (var i = 0; i < s_changed.Count; i++) s_changed[i].RefreshSolver();
        s_changed.Clear();
        foreach (var hinge in Hinges) hinge.Refresh();

        SomethingCarries = Belts > 0;
        foreach (var body in s_bodies) body.Prepare(h);
        foreach (var body in s_bodies)
            if (body.Kind == BodyKind.Dynamic) body.PrepareFalling(h);
        Contacts.Begin();
        World.Step(h);
        foreach (var body in s_bodies) body.Finish(h);
        Sync(bySolver: true);
        Contacts.Link();
        foreach (var body in s_bodies)
            if (body.Kind == BodyKind.Dynamic) body.Board();

        TriggerSearch.Run(s_fresh);
        Contacts.Report();
        TriggerSearch.Report();
    }

    /// <summary>Sets <see cref="SceneObject.DrawOffset"/> of moving bodies for this frame.</summary>
    internal static void Interpolate(float fraction)
    {
        foreach (var body in s_bodies)
            if (body.Above == null) body.Draw(fraction);
        foreach (var body in s_bodies)
            if (body.Above != null) body.Draw(fraction);
    }

    internal static void Reset()
    {
        World = NewWorld();
        Fixed = NewFixed();
        Parts = new PartTable();
        s_bodies.Clear();
        s_changed.Clear();
        s_moved.Clear();
        s_fresh.Clear();
        Hinges.Clear();
        AreaEffects.Clear();
        Belts = 0;
        Contacts.Clear();
        TriggerSearch.Clear();
    }

    static World NewWorld()
    {
        // No gravity here: bodies apply it themselves, as the library knows no factor for each body.
        var world = new World(Vector2.Zero.ToSolver());
        world.ContactManager.PreSolve = Contacts.Before;
        return world;
    }

    static nkast.Aether.Physics2D.Dynamics.Body NewFixed()
    {
        var body = new nkast.Aether.Physics2D.Dynamics.Body();
        World.Add(body);
        return body;
    }

    internal static void Join(Body body) => s_bodies.Add(body);
    internal static void Leave(Body body) => s_bodies.Remove(body);
    /// <summary>Marks a body whose shapes or settings must be passed to the solver before the next step.</summary>
    internal static void Changed(Body body) => s_changed.Add(body);

    /// <summary>Marks an object with colliders that has another place, scale or layer.</summary>
    internal static void Moved(SceneObject o) => s_moved.Add(o);

    internal static void Refreshed(Collider collider)
    {
        if (collider.Fresh) return;
        collider.Fresh = true;
        s_fresh.Add(collider);
    }

    /// <summary>Brings the colliders of all marked objects up to date, before every query and step.</summary>
    static void Sync(bool bySolver = false)
    {
        for (var i = 0; i < s_moved.Count; i++)
            for (var c = s_moved[i].FirstCollider; c != null; c = c.Next) c.Follow(bySolver);
        s_moved.Clear();
    }
}
