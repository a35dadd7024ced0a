namespace Wickward.Engine;

/// <summary>Parents and children.</summary>
public sealed partial class SceneObject
{
    readonly List<SceneObject> _children = [];
    List<SceneObject>? _dying;
    SceneObject? _parent;

    /// <summary>Objects at the top hang below <see cref="Scene.Root"/>; null means that one, too.</summary>
    public SceneObject? Parent { get => _parent; set => SetParent(value, keepWorld: true); }

    public void SetParent(SceneObject? parent, bool keepWorld)
    {
        parent ??= Scene.Root;
        if (parent == _parent || _destroyed) return;
        for (var p = parent; p != null; p = p._parent)
            if (p == this) throw new InvalidOperationException($"'{FullPath}' cannot hang below '{parent.FullPath}', which is itself or below it.");
        var size = keepWorld ? UiRect?.ActualSize : null;
        if (size != null) parent.UiRect?.Arrange();
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        _parent?._children.Remove(this);
        _parent = parent;
        parent._children.Add(this);
        Moved();
        s_drawVersion++;
        if (keepWorld) PlaceAt(position, rotation, scale);
        if (size is { } kept) UiRect!.Moor(kept);
        SetGone(parent._gone);
        Scene.TreeChanged();
        if (ActiveInTree && parent.ActiveInTree) TellReparented();
        else RefreshActive();
    }

    internal (int Run, int At) Twin;

    /// <summary>Puts a loose object below another without waking it or moving it inside.</summary>
    internal void HangLoose(SceneObject parent)
    {
        _parent = parent;
        parent._children.Add(this);
        SetGone(parent._gone);
        Moved();
        Scene.TreeChanged();
    }

    void TellReparented()
    {
        foreach (var c in _components)
        {
            if (!c.Working || (c.Hears & Callbacks.Reparented) == 0) continue;
            try { c.Reparented(); }
            catch (Exception e) { Log.Error($"{c} Reparented", e); }
        }
        foreach (var child in _children) child.TellReparented();
    }

    /// <summary>Living children in sibling order.</summary>
    public IReadOnlyList<SceneObject> Children => _children;
    public int ChildCount => _children.Count;

    public int SiblingIndex
    {
        get => _parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (_parent == null || _destroyed) return;
            var siblings = _parent._children;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            _parent.UiRect?.Invalidate();
            Scene.TreeChanged();
        }
    }

    int _treeIndex;

    /// <summary>Place in the whole tree from the top, parents before children: who comes later is drawn above.</summary>
    internal int TreeIndex
    {
        get
        {
            Scene.NumberTree();
            return _treeIndex;
        }
    }

    internal void Number(ref int next)
    {
        _treeIndex = next++;
        foreach (var child in _children) child.Number(ref next);
        if (_dying == null) return;
        foreach (var child in _dying) child.Number(ref next);
    }

    /// <summary>The object and everything below it, parents first.</summary>
    void Collect(List<SceneObject> into)
    {
        into.Add(this);
        foreach (var child in _children) child.Collect(into);
        if (_dying == null) return;
        foreach (var child in _dying) child.Collect(into);
    }
}
