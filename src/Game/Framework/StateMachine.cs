namespace Wickward.Game;

/// <summary>
/// A state out of several, each with the states that it may lead to. Transition refuses all others; Set allows any, and leaves and enters a
/// state also when it is the same.
/// </summary>
public sealed class StateMachine<T> where T : struct, Enum
{
    readonly Dictionary<T, (Action? Enter, Action? Exit, T[] Ways)> m_states = [];

    public StateMachine(T start) => State = start;

    public T State { get; private set; }

    public bool Is(T state) => EqualityComparer<T>.Default.Equals(State, state);

    public StateMachine<T> Add(T state, Action? enter, Action? exit, params T[] ways)
    {
        m_states[state] = (enter, exit, ways);
        return this;
    }

    /// <summary>Goes to a state if the present one leads there; false otherwise.</summary>
    public bool Transition(T to)
    {
        if (Array.IndexOf(m_states[State].Ways, to) < 0) return false;
        Set(to);
        return true;
    }

    /// <summary>Goes to a state from anywhere, also to the same one again.</summary>
    public void Set(T to)
    {
        // Enters the new state even if leaving the old one fails, so that nothing is stuck in a state for ever.
        try { m_states[State].Exit?.Invoke(); }
        finally
        {
            State = to;
            m_states[to].Enter?.Invoke();
        }
    }
}
