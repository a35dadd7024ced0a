namespace Wickward.Engine;

/// <summary>Raises events: a listener that fails is logged, and the others are called all the same.</summary>
public static class Listeners
{
    public static void Raise(this Action? listeners, object? sender = null)
    {
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(); }
            catch (Exception e) { Failed(call, sender, e); }
        }
    }

    public static void Raise<T>(this Action<T>? listeners, T value, object? sender = null)
    {
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(value); }
            catch (Exception e) { Failed(call, sender, e); }
        }
    }

    public static void Raise<T1, T2>(this Action<T1, T2>? listeners, T1 first, T2 second, object? sender = null)
    {
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(first, second); }
            catch (Exception e) { Failed(call, sender, e); }
        }
    }

    public static void Raise<T1, T2, T3>(this Action<T1, T2, T3>? listeners, T1 first, T2 second, T3 third, object? sender = null)
    {
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(first, second, third); }
            catch (Exception e) { Failed(call, sender, e); }
        }
    }

    public static void Raise<T1, T2, T3, T4>(this Action<T1, T2, T3, T4>? listeners, T1 first, T2 second, T3 third, T4 fourth, object? sender = null)
    {
        foreach (var call in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(first, second, third, fourth); }
            catch (Exception e) { Failed(call, sender, e); }
        }
    }

    static void Failed(Delegate call, object? sender, Exception e) =>
        Log.Error($"{sender ?? call.Target ?? "event"}: {call.Method.DeclaringType?.Name}.{call.Method.Name}", e);
}
