namespace Wickward.Engine;

/// <summary>Being active, falling asleep and going.</summary>
public sealed partial class SceneObject
{
    bool _destroyed, _gone;

    /// <summary>False from the moment of <see cref="Scene.Destroy(SceneObject, float)"/> on. Everybody asks this; use <c>o.IsAlive()</c> where null is possible.</summary>
    public bool Alive => !_gone;

    public bool ActiveSelf { get; private set; }
    public bool ActiveInTree { get; private set; }

    public void SetActive(bool active)
    {
        if (ActiveSelf == active) return;
        ActiveSelf = active;
        if (_parent is { ActiveInTree: true }) RefreshActive();
    }

    internal void MakeRoot() => ActiveInTree = true;

    /// <summary>Brings the subtree into the state that its parent and its own switches ask for, waking what is active for the first time.</summary>
    internal void RefreshActive()
    {
        // What is destroyed already does not wake any more.
        var active = ActiveSelf && _parent is { ActiveInTree: true } && (!_gone || ActiveInTree);
        if (active == ActiveInTree) return;
        var changed = Scratch<SceneObject>.Take();
        Spread(active, changed);
        if (active) WakeAll(changed);
        else
        {
            foreach (var o in changed) o.FallAsleep();
        }
        Scratch<SceneObject>.Give(changed);
    }

    void Spread(bool active, List<SceneObject> changed)
    {
        ActiveInTree = active;
        changed.Add(this);
        foreach (var child in _children)
            if (child.ActiveSelf && child.ActiveInTree != active) child.Spread(active, changed);
        if (_dying == null) return;
        foreach (var child in _dying)
            if (child.ActiveSelf && child.ActiveInTree != active) child.Spread(active, changed);
    }

    /// <summary>First everybody awakes, then everybody is enabled: who is enabled finds the others ready.</summary>
    static void WakeAll(List<SceneObject> objects)
    {
        foreach (var o in objects)
            for (var i = 0; i < o._components.Count && o.ActiveInTree; i++) o._components[i].Wake();
        foreach (var o in objects)
            for (var i = 0; i < o._components.Count && o.ActiveInTree; i++) o._components[i].Settle();
        foreach (var o in objects)
            for (var i = 0; i < o._components.Count && o.ActiveInTree; i++) Routines.BeginWaiting(o._components[i]);
    }

    void FallAsleep()
    {
        for (var i = 0; i < _components.Count && !ActiveInTree; i++)
        {
            _components[i].Settle();
            if (!ActiveInTree) Routines.StopAll(_components[i]);
        }
    }

    /// <summary>Gone for everybody who asks; the parent no longer counts it.</summary>
    internal bool MarkDestroyed()
    {
        if (_destroyed || _parent == null) return false;
        _destroyed = true;
        SetGone(true);
        _parent._children.Remove(this);
        (_parent._dying ??= []).Add(this);
        Scene.TreeChanged();
        return true;
    }

    /// <summary>A child that is taken out of a dying parent in time lives on.</summary>
    void SetGone(bool gone)
    {
        if (_gone == gone) return;
        _gone = gone;
        foreach (var child in _children) child.SetGone(gone);
    }

    /// <summary>The end of a destroyed object: everything is disabled, then everything is told.</summary>
    internal void End()
    {
        if (_parent == null) return;
        SetGone(true);
        ActiveSelf = false;
        RefreshActive();
        var all = Scratch<SceneObject>.Take();
        Collect(all);
        foreach (var o in all)
            for (var i = 0; i < o._components.Count && o._gone; i++) o._components[i].End();
        _parent._dying?.Remove(this);
        _parent._children.Remove(this);
        foreach (var o in all) o.Sever();
        Scratch<SceneObject>.Give(all);
        Scene.TreeChanged();
    }

    /// <summary>Whoever still knows one dead object must not keep its whole level in memory. It stays where it was.</summary>
    void Sever()
    {
        _destroyed = _gone;
        if (!_gone) return;
        Place();
        _parent = null;
        _children.Clear();
        _dying = null;
    }
}
