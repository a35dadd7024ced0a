namespace Wickward.Engine;

/// <summary>Base of all signals, by which a component that ends, or a new start, removes listeners.</summary>
public abstract class Signals
{
    static readonly List<Signals> s_all = [];

    protected Signals()
    {
        lock (s_all) s_all.Add(this);
    }

    /// <summary>Number of listeners.</summary>
    public abstract int Count { get; }

    internal abstract void Forget(Component listener);
    protected abstract void Clear();

    internal static void Reset()
    {
        lock (s_all)
            foreach (var signal in s_all) signal.Clear();
    }
}

/// <summary>The listeners of one signal. Listeners added or removed while it is raised count from the next time on.</summary>
public abstract class Signals<TCall> : Signals where TCall : Delegate
{
    protected TCall? Calls { get; private set; }

    public bool IsHeard => Calls != null;
    public override int Count => Calls?.GetInvocationList().Length ?? 0;

    public void operator +=(TCall call)
    {
        Calls = (TCall)Delegate.Combine(Calls, call);
        // A closure that captures more than its component has a target of its own and must be removed with "-=".
        if (call.Target is Component listener) listener.ListensTo(this);
        else if (call.Target == null && call.Method.DeclaringType!.IsAssignableTo(typeof(Component)))
            Log.ErrorOnce($"{call.Method.DeclaringType.Name}.{call.Method.Name} is static and would listen longer than its component");
    }

    public void operator -=(TCall call) => Calls = (TCall?)Delegate.Remove(Calls, call);

    internal override void Forget(Component listener)
    {
        foreach (var call in Delegate.EnumerateInvocationList(Calls))
            if (call.Target == listener) Calls = (TCall?)Delegate.Remove(Calls, call);
    }

    protected override void Clear() => Calls = null;
}
