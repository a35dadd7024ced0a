namespace Wickward.Engine;

/// <summary>The living scene: making, copying, finding and destroying objects.</summary>
public static partial class Scene
{
    static int s_treeVersion = 1, s_numbered;

    /// <summary>The object at the top of the tree; all others are below it.</summary>
    public static SceneObject Root { get; private set; } = NewRoot();

    static SceneObject NewRoot()
    {
        var root = SceneObject.Loose("Root");
        root.MakeRoot();
        return root;
    }

    /// <summary>The first component of this type, from the top of the tree.</summary>
    public static T? First<T>(bool inactive = false) where T : class => Root.GetInChildren<T>(inactive);
    /// <summary>Adds all components of this type to the list, which is not emptied first.</summary>
    public static void All<T>(List<T> into, bool inactive = false) where T : class => Root.GetAllInChildren(into, inactive);

    internal static void TreeChanged() => s_treeVersion++;

    internal static void NumberTree()
    {
        if (s_numbered == s_treeVersion) return;
        s_numbered = s_treeVersion;
        var next = 0;
        Root.Number(ref next);
    }
}
