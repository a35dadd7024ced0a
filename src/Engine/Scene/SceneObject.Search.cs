namespace Wickward.Engine;

/// <summary>Components of the object, and finding components and objects around it.</summary>
public sealed partial class SceneObject
{
    readonly List<Component> m_components = [];

    /// <summary>All components in their order.</summary>
    public IReadOnlyList<Component> Components => m_components;

    /// <summary>All callbacks that the components listen to, so that others need not be called.</summary>
    internal Callbacks Hears { get; private set; }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add(ComponentTypes.Make(type));

    Component Add(Component component)
    {
        Hang(component);
        if (!ActiveInTree) return component;
        component.Wake();
        component.Settle();
        return component;
    }

    /// <summary>Adds a component without calling Awake.</summary>
    internal void Hang(Component component)
    {
        component.Object = this;
        m_components.Add(component);
        Hears |= component.Hears;
        ForgetParts();
    }

    internal void Drop(Component component)
    {
        m_components.Remove(component);
        Hears = Callbacks.None;
        foreach (var c in m_components) Hears |= c.Hears;
    }

    /// <summary>First component of the type or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var c in m_components)
            if (c is T found && !c.Removed) return found;
        return null;
    }

    public T Need<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"'{FullPath}' has no {typeof(T).Name}.");

    /// <summary>First component of the type on the object itself or below it, from the top.</summary>
    public T? GetInChildren<T>(bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInTree) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in m_children)
            if (child.GetInChildren<T>(inactive) is { } found) return found;
        return null;
    }

    /// <summary>Component of the type on the object itself or the nearest parent that has one.</summary>
    public T? GetInParents<T>(bool inactive = false) where T : class
    {
        for (var o = this; o != null; o = o.m_parent)
            if ((inactive || o.ActiveInTree) && o.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Adds all components of the type on this object to the list, which is not emptied first.</summary>
    public void GetAll<T>(List<T> into) where T : class
    {
        foreach (var c in m_components)
            if (c is T found && !c.Removed) into.Add(found);
    }

    public void GetAllInChildren<T>(List<T> into, bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInTree) return;
        GetAll(into);
        foreach (var child in m_children) child.GetAllInChildren(into, inactive);
    }

    /// <summary>The child by its name or path ("panel/button"), also an inactive one.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        var rest = path.AsSpan();
        while (true)
        {
            var end = rest.IndexOf('/');
            var name = end < 0 ? rest : rest[..end];
            if (at.Child(name) is not { } child) return null;
            if (end < 0) return child;
            at = child;
            rest = rest[(end + 1)..];
        }
    }

    SceneObject? Child(ReadOnlySpan<char> name)
    {
        foreach (var child in m_children)
            if (name.SequenceEqual(child.Name)) return child;
        return null;
    }

    /// <summary>The first object of this name anywhere below.</summary>
    public SceneObject? FindDeep(string name)
    {
        foreach (var child in m_children)
            if (child.Name == name) return child;
        foreach (var child in m_children)
            if (child.FindDeep(name) is { } found) return found;
        return null;
    }
}
