namespace Wickward.Engine;

/// <summary>A node of the scene: place, name, tag, layer, children, components.</summary>
public sealed partial class SceneObject
{
    /// <summary>A new active object; without a parent it hangs below <see cref="Scene.Root"/>.</summary>
    public SceneObject(string name = "", SceneObject? parent = null)
    {
        Name = name;
        ActiveSelf = true;
        parent ??= Scene.Root;
        m_parent = parent;
        parent.m_children.Add(this);
        ActiveInTree = parent.ActiveInTree;
        m_gone = parent.m_gone;
        Scene.TreeChanged();
    }

    SceneObject(string name, bool active)
    {
        Name = name;
        ActiveSelf = active;
    }

    /// <summary>Makes an object outside of the scene, where nothing is active: the root itself, templates, and copies until they are ready.</summary>
    internal static SceneObject Loose(string name, bool active = true) => new(name, active);

    public string Name { get; set; } = "";
    public string Tag { get; set; } = "";
    /// <summary>Bit number of the layer, 0 to 31.</summary>
    public int Layer
    {
        get => m_layer;
        set
        {
            if (m_layer == value) return;
            m_layer = value;
            if (FirstCollider != null) Physics.Moved(this);
        }
    }

    int m_layer;

    /// <summary>First of the enabled colliders, which are chained by <see cref="Collider.Next"/> and must follow every movement.</summary>
    internal Collider? FirstCollider;

    /// <summary>True for an object that a component made at run time and will make again in a copy: copies of the tree leave it out.</summary>
    internal bool IsMadeAgain;

    /// <summary>Path from the root, for messages.</summary>
    public string FullPath => m_parent is null or { m_parent: null } ? Name : $"{m_parent.FullPath}/{Name}";

    public override string ToString() => FullPath;
}
