namespace Wickward.Engine;

/// <summary>
/// An event to which any code can listen: <c>finishEvent += OnFinish;</c>. A listener that belongs to a component ends with it;
/// all others end at a new start or with <c>-=</c>. Listeners are called in the order in which they were added.
/// </summary>
public sealed class Signal : Signals<Action>
{
    public void Raise() => Calls.Raise();
}

public sealed class Signal<T> : Signals<Action<T>>
{
    public void Raise(T value) => Calls.Raise(value);
}

public sealed class Signal<T1, T2> : Signals<Action<T1, T2>>
{
    public void Raise(T1 first, T2 second) => Calls.Raise(first, second);
}

public sealed class Signal<T1, T2, T3> : Signals<Action<T1, T2, T3>>
{
    public void Raise(T1 first, T2 second, T3 third) => Calls.Raise(first, second, third);
}

public sealed class Signal<T1, T2, T3, T4> : Signals<Action<T1, T2, T3, T4>>
{
    public void Raise(T1 first, T2 second, T3 third, T4 fourth) => Calls.Raise(first, second, third, fourth);
}
