namespace Wickward.Engine;

/// <summary>
/// The life of a component, from <see cref="Awake"/> to <see cref="OnDestroy"/>. The engine's own components have hooks that game
/// classes cannot hide.
/// </summary>
public abstract partial class Component
{
    bool m_ended;
    internal RosterPlaces Places;
    internal readonly Callbacks Hears;
    internal List<Routine>? OwnRoutines;
    List<Signals>? m_signals;
    internal Filling Filling = Filling.None;
    internal (int Run, int At) Twin;

    protected Component() => Hears = CallbackTable.Of(GetType());

    /// <summary>The component has been destroyed, alone or with its object.</summary>
    internal bool Removed { get; private set; }
    internal bool Awoken { get; private set; }
    internal bool Started { get; private set; }
    /// <summary>True between <see cref="OnEnable"/> and <see cref="OnDisable"/>.</summary>
    internal bool Working { get; private set; }

    /// <summary>The engine's part of being enabled; runs before <see cref="OnEnable"/>, also if a game class overrides that.</summary>
    internal virtual void Attach() { }
    /// <summary>The engine's part of being disabled, deactivated or destroyed; runs after <see cref="OnDisable"/>.</summary>
    internal virtual void Detach() { }
    /// <summary>Moves animators and skeletons on; runs between tweens and late updates.</summary>
    internal virtual void Animate(float delta, float realDelta) { }
    /// <summary>Called while attached, when the object or one of its parents got another parent.</summary>
    internal virtual void Reparented() { }

    /// <summary>Takes over from the original, before the copy wakes, what its fields do not hold: how something looks now, not what it does.</summary>
    internal virtual void CopyFrom(Component original) { }

    internal void Wake()
    {
        if (Awoken || Removed) return;
        Awoken = true;
        if ((Hears & Callbacks.Awake) == 0) return;
        try { Awake(); }
        catch (Exception e) { Log.Error($"{this} Awake", e); }
    }

    /// <summary>Brings the component into the state that its object and its own switch ask for.</summary>
    internal void Settle()
    {
        var work = Awoken && IsActiveAndEnabled;
        if (work == Working) return;
        if (work) TurnOn();
        else TurnOff();
    }

    void TurnOn()
    {
        Working = true;
        GameLoop.Join(this);
        if ((Hears & Callbacks.Attach) != 0)
        {
            try { Attach(); }
            catch (Exception e) { Log.Error($"{this} Attach", e); }
        }
        if ((Hears & Callbacks.OnEnable) == 0) return;
        try { OnEnable(); }
        catch (Exception e) { Log.Error($"{this} OnEnable", e); }
    }

    void TurnOff()
    {
        Working = false;
        GameLoop.Leave(this);
        if ((Hears & Callbacks.OnDisable) != 0)
        {
            try { OnDisable(); }
            catch (Exception e) { Log.Error($"{this} OnDisable", e); }
        }
        if ((Hears & Callbacks.Detach) == 0) return;
        try { Detach(); }
        catch (Exception e) { Log.Error($"{this} Detach", e); }
    }

    internal void CallStart()
    {
        if (Started || !Working) return;
        Started = true;
        try { Start(); }
        catch (Exception e) { Log.Error($"{this} Start", e); }
    }

    internal void MarkRemoved()
    {
        Removed = true;
        Object.ForgetParts();
    }

    internal void ListensTo(Signals signal)
    {
        m_signals ??= [];
        if (!m_signals.Contains(signal)) m_signals.Add(signal);
    }

    /// <summary>Ends the component for good: disables it, stops its routines and listeners, calls <see cref="OnDestroy"/>.</summary>
    internal void End()
    {
        if (m_ended) return;
        m_ended = Removed = true;
        if (Working) TurnOff();
        Routines.StopAll(this);
        if (m_signals != null)
            foreach (var signal in m_signals) signal.Forget(this);
        if (!Awoken || (Hears & Callbacks.OnDestroy) == 0) return;
        try { OnDestroy(); }
        catch (Exception e) { Log.Error($"{this} OnDestroy", e); }
    }
}
