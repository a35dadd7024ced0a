namespace Wickward.Engine;

/// <summary>Activating, deactivating and ending an object with its subtree.</summary>
public sealed partial class SceneObject
{
    bool m_destroyed, m_gone;

    /// <summary>False from the moment of <see cref="Scene.Destroy(SceneObject, float)"/> on. Use <c>o.IsAlive()</c> where null is possible.</summary>
    public bool Alive => !m_gone;

    public bool ActiveSelf { get; private set; }
    public bool ActiveInTree { get; private set; }

    public void SetActive(bool active)
    {
        if (ActiveSelf == active) return;
        ActiveSelf = active;
        if (m_parent is { ActiveInTree: true }) RefreshActive();
    }

    internal void MakeRoot() => ActiveInTree = true;

    /// <summary>Brings the subtree into the state that its parent and its own switches ask for, waking what is active for the first time.</summary>
    internal void RefreshActive()
    {
        // A destroyed object is not activated any more.
        var active = ActiveSelf && m_parent is { ActiveInTree: true } && (!m_gone || ActiveInTree);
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
        foreach (var child in m_children)
            if (child.ActiveSelf && child.ActiveInTree != active) child.Spread(active, changed);
        if (m_dying == null) return;
        foreach (var child in m_dying)
            if (child.ActiveSelf && child.ActiveInTree != active) child.Spread(active, changed);
    }

    /// <summary>Calls Awake on all components before OnEnable on any, so that each finds the others ready.</summary>
    static void WakeAll(List<SceneObject> objects)
    {
        foreach (var o in objects)
            for (var i = 0; i < o.m_components.Count && o.ActiveInTree; i++) o.m_components[i].Wake();
        foreach (var o in objects)
            for (var i = 0; i < o.m_components.Count && o.ActiveInTree; i++) o.m_components[i].Settle();
        foreach (var o in objects)
            for (var i = 0; i < o.m_components.Count && o.ActiveInTree; i++) Routines.BeginWaiting(o.m_components[i]);
    }

    void FallAsleep()
    {
        for (var i = 0; i < m_components.Count && !ActiveInTree; i++)
        {
            m_components[i].Settle();
            if (!ActiveInTree) Routines.StopAll(m_components[i]);
        }
    }

    /// <summary>Marks the object as destroyed and takes it out of its parent's children; false when that has happened already.</summary>
    internal bool MarkDestroyed()
    {
        if (m_destroyed || m_parent == null) return false;
        m_destroyed = true;
        SetGone(true);
        m_parent.m_children.Remove(this);
        (m_parent.m_dying ??= []).Add(this);
        Scene.TreeChanged();
        return true;
    }

    /// <summary>Sets whether the subtree is destroyed. A child that is moved out of a destroyed parent within the frame lives on.</summary>
    void SetGone(bool gone)
    {
        if (m_gone == gone) return;
        m_gone = gone;
        foreach (var child in m_children) child.SetGone(gone);
    }

    /// <summary>Ends a destroyed object: first its whole subtree is disabled, then every component gets OnDestroy.</summary>
    internal void End()
    {
        if (m_parent == null) return;
        SetGone(true);
        ActiveSelf = false;
        RefreshActive();
        var all = Scratch<SceneObject>.Take();
        Collect(all);
        foreach (var o in all)
            for (var i = 0; i < o.m_components.Count && o.m_gone; i++) o.m_components[i].End();
        m_parent.m_dying?.Remove(this);
        m_parent.m_children.Remove(this);
        foreach (var o in all) o.Sever();
        Scratch<SceneObject>.Give(all);
        Scene.TreeChanged();
    }

    /// <summary>
    /// Cuts a dead object off from the tree, so that a reference to it does not keep its whole level in memory. Its place in the
    /// world stays readable.
    /// </summary>
    void Sever()
    {
        m_destroyed = m_gone;
        if (!m_gone) return;
        Place();
        m_parent = null;
        m_children.Clear();
        m_dying = null;
    }
}
