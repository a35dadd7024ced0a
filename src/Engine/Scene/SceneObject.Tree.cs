namespace Wickward.Engine;

/// <summary>Parents and children.</summary>
public sealed partial class SceneObject
{
    readonly List<SceneObject> m_children = [];
    List<SceneObject>? m_dying;
    SceneObject? m_parent;

    /// <summary>The parent; setting null means <see cref="Scene.Root"/>. The place in the world is kept.</summary>
    public SceneObject? Parent { get => m_parent; set => SetParent(value, keepWorld: true); }

    public void SetParent(SceneObject? parent, bool keepWorld)
    {
        parent ??= Scene.Root;
        if (parent == m_parent || m_destroyed) return;
        for (var p = parent; p != null; p = p.m_parent)
            if (p == this) throw new InvalidOperationException($"'{FullPath}' cannot hang below '{parent.FullPath}', which is itself or below it.");
        var size = keepWorld ? UiRect?.ActualSize : null;
        if (size != null) parent.UiRect?.Arrange();
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        m_parent?.m_children.Remove(this);
        m_parent = parent;
        parent.m_children.Add(this);
        Moved();
        s_drawVersion++;
        if (keepWorld) PlaceAt(position, rotation, scale);
        if (size is { } kept) UiRect!.Moor(kept);
        SetGone(parent.m_gone);
        Scene.TreeChanged();
        if (ActiveInTree && parent.ActiveInTree) TellReparented();
        else RefreshActive();
    }

    internal (int Run, int At) Twin;

    /// <summary>Puts a loose object below another without activating it; its local place stays.</summary>
    internal void HangLoose(SceneObject parent)
    {
        m_parent = parent;
        parent.m_children.Add(this);
        SetGone(parent.m_gone);
        Moved();
        Scene.TreeChanged();
    }

    void TellReparented()
    {
        foreach (var c in m_components)
        {
            if (!c.Working || (c.Hears & Callbacks.Reparented) == 0) continue;
            try { c.Reparented(); }
            catch (Exception e) { Log.Error($"{c} Reparented", e); }
        }
        foreach (var child in m_children) child.TellReparented();
    }

    /// <summary>Living children in sibling order.</summary>
    public IReadOnlyList<SceneObject> Children => m_children;
    public int ChildCount => m_children.Count;

    public int SiblingIndex
    {
        get => m_parent?.m_children.IndexOf(this) ?? 0;
        set
        {
            if (m_parent == null || m_destroyed) return;
            var siblings = m_parent.m_children;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            m_parent.UiRect?.Invalidate();
            Scene.TreeChanged();
        }
    }

    int m_treeIndex;

    /// <summary>Number in the whole tree from the top, parents before children; higher ones are drawn above.</summary>
    internal int TreeIndex
    {
        get
        {
            Scene.NumberTree();
            return m_treeIndex;
        }
    }

    internal void Number(ref int next)
    {
        m_treeIndex = next++;
        foreach (var child in m_children) child.Number(ref next);
        if (m_dying == null) return;
        foreach (var child in m_dying) child.Number(ref next);
    }

    /// <summary>The object and everything below it, parents first.</summary>
    void Collect(List<SceneObject> into)
    {
        into.Add(this);
        foreach (var child in m_children) child.Collect(into);
        if (m_dying == null) return;
        foreach (var child in m_dying) child.Collect(into);
    }
}
