namespace Wickward.Game;

/// <summary>
/// States of which one counts at a time. Each names the states that it leads to: asking for another one does nothing. Who may
/// not be refused sets a state directly, which leaves and enters also when it is the same.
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

    /// <summary>False when no way leads there.</summary>
    public bool Transition(T to)
    {
        if (Array.IndexOf(m_states[State].Ways, to) < 0) return false;
        Set(to);
        return true;
    }

    public void Set(T to)
    {
        // Whatever fails on the way out: nobody is held in a state for ever.
        try { m_states[State].Exit?.Invoke(); }
        finally
        {
            State = to;
            m_states[to].Enter?.Invoke();
        }
    }
}
