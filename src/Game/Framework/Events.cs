namespace Wickward.Game;

/// <summary>Raises the game's static events: every listener is called, and one that fails is logged and stops nobody else.</summary>
public static class Events
{
    public static void Raise(Action? listeners)
    {
        if (listeners == null) return;
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(); }
            catch (Exception e) { Failed(call, e); }
        }
    }

    public static void Raise<T>(Action<T>? listeners, T value)
    {
        if (listeners == null) return;
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(value); }
            catch (Exception e) { Failed(call, e); }
        }
    }

    public static void Raise<T1, T2>(Action<T1, T2>? listeners, T1 a, T2 b)
    {
        if (listeners == null) return;
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(a, b); }
            catch (Exception e) { Failed(call, e); }
        }
    }

    public static void Raise<T1, T2, T3>(Action<T1, T2, T3>? listeners, T1 a, T2 b, T3 c)
    {
        if (listeners == null) return;
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(a, b, c); }
            catch (Exception e) { Failed(call, e); }
        }
    }

    public static void Raise<T1, T2, T3, T4>(Action<T1, T2, T3, T4>? listeners, T1 a, T2 b, T3 c, T4 d)
    {
        if (listeners == null) return;
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(a, b, c, d); }
            catch (Exception e) { Failed(call, e); }
        }
    }

    static void Failed(Delegate call, Exception e) =>
        Log.Error($"{(call.Target as Component)?.Object.FullPath ?? call.Method.DeclaringType?.Name}.{call.Method.Name}", e);
}
