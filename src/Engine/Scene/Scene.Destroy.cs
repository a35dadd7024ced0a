namespace Wickward.Engine;

/// <summary>Destroying objects and components.</summary>
public static partial class Scene
{
    static readonly List<SceneObject> s_doomed = [];
    static readonly List<Component> s_doomedComponents = [];
    static readonly List<(SceneObject Object, double At)> s_delayed = [];

    /// <summary>True while a whole level is being torn down: no explosions, no loot.</summary>
    public static bool TearingDown { get; private set; }

    /// <summary>
    /// Destroys an object after a delay in game seconds: from then on it is not <see cref="SceneObject.Alive"/>, and at the end of
    /// the frame it is removed.
    /// </summary>
    public static void Destroy(SceneObject? o, float delay = 0)
    {
        if (!o.IsAlive()) return;
        if (delay > 0) s_delayed.Add((o, Time.Now + delay));
        else if (o.MarkDestroyed()) s_doomed.Add(o);
    }

    public static void Destroy(Component? c)
    {
        if (c == null || c.Removed) return;
        c.MarkRemoved();
        s_doomedComponents.Add(c);
    }

    /// <summary>Destroys a whole level at once, with <see cref="TearingDown"/> set.</summary>
    public static void TearDown(SceneObject root)
    {
        var outer = TearingDown;
        TearingDown = true;
        try { root.End(); }
        finally { TearingDown = outer; }
    }

    /// <summary>Removes at the end of the frame everything that was destroyed, also what is destroyed meanwhile.</summary>
    internal static void RemoveDestroyed()
    {
        for (var i = 0; i < s_delayed.Count; i++)
        {
            var (o, at) = s_delayed[i];
            if (o.Alive && at > Time.Now) continue;
            s_delayed.RemoveAt(i--);
            Destroy(o);
        }
        for (var i = 0; i < s_doomedComponents.Count; i++)
        {
            var c = s_doomedComponents[i];
            c.End();
            c.Object.Drop(c);
        }
        s_doomedComponents.Clear();
        for (var i = 0; i < s_doomed.Count; i++) s_doomed[i].End();
        s_doomed.Clear();
    }

    internal static void Reset()
    {
        TearingDown = true;
        try
        {
            // Objects that are made meanwhile are ended, too; the limit guards against an endless chain.
            for (var i = 0; i < 100_000 && Root.ChildCount > 0; i++) Root.Children[^1].End();
            RemoveDestroyed();
        }
        finally { TearingDown = false; }
        s_delayed.Clear();
        s_treeVersion++;
        Root = NewRoot();
    }
}
