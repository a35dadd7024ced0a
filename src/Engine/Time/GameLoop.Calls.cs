namespace Wickward.Engine;

/// <summary>The components that are called in a frame; they join when they are enabled and leave when they are disabled.</summary>
public static partial class GameLoop
{
    static readonly Roster<Component> s_fixed = new(0), s_updates = new(1), s_late = new(2), s_animated = new(3);
    static readonly Roster<Renderer> s_renderers = new(4);
    static readonly Queue<Component> s_starts = new();

    /// <summary>All enabled renderers, for drawing the world.</summary>
    internal static ReadOnlySpan<Renderer> Renderers => s_renderers.All;

    internal static void Join(Component c)
    {
        var hears = c.Hears;
        if ((hears & Callbacks.Start) != 0 && !c.Started) s_starts.Enqueue(c);
        if ((hears & Callbacks.FixedUpdate) != 0) s_fixed.Add(c);
        if ((hears & Callbacks.Update) != 0) s_updates.Add(c);
        if ((hears & Callbacks.LateUpdate) != 0) s_late.Add(c);
        if ((hears & Callbacks.Animate) != 0) s_animated.Add(c);
        if (c is Renderer renderer) s_renderers.Add(renderer);
    }

    internal static void Leave(Component c)
    {
        s_fixed.Remove(c);
        s_updates.Remove(c);
        s_late.Remove(c);
        s_animated.Remove(c);
        if (c is Renderer renderer) s_renderers.Remove(renderer);
    }

    static void CallStarts()
    {
        while (s_starts.TryDequeue(out var c)) c.CallStart();
    }

    static void FixedUpdate()
    {
        var count = s_fixed.Begin();
        for (var i = 0; i < count; i++)
        {
            if (s_fixed[i] is not { } c) continue;
            try { c.FixedUpdate(); }
            catch (Exception e) { Log.Error($"{c} FixedUpdate", e); }
        }
        s_fixed.End();
    }

    static void Update()
    {
        var count = s_updates.Begin();
        for (var i = 0; i < count; i++)
        {
            if (s_updates[i] is not { } c) continue;
            try { c.Update(); }
            catch (Exception e) { Log.Error($"{c} Update", e); }
        }
        s_updates.End();
    }

    static void LateUpdate()
    {
        var count = s_late.Begin();
        for (var i = 0; i < count; i++)
        {
            if (s_late[i] is not { } c) continue;
            try { c.LateUpdate(); }
            catch (Exception e) { Log.Error($"{c} LateUpdate", e); }
        }
        s_late.End();
    }

    static void Animate()
    {
        var (delta, real) = (Time.Delta, Time.RealDelta);
        var count = s_animated.Begin();
        for (var i = 0; i < count; i++)
        {
            if (s_animated[i] is not { } c) continue;
            try { c.Animate(delta, real); }
            catch (Exception e) { Log.Error($"{c} Animate", e); }
        }
        s_animated.End();
    }

    static void ClearRosters()
    {
        s_starts.Clear();
        s_fixed.Clear();
        s_updates.Clear();
        s_late.Clear();
        s_animated.Clear();
        s_renderers.Clear();
    }
}
