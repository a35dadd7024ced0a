using System.Numerics;

namespace Wickward.Engine;

/// <summary>The living scene: making, copying, finding and destroying objects.</summary>
public static partial class Scene
{
    static int s_treeVersion = 1, s_numbered;

    /// <summary>Everything hangs below this object.</summary>
    public static SceneObject Root { get; private set; } = NewRoot();

    static SceneObject NewRoot()
    {
        var root = SceneObject.Loose("Root");
        root.MakeRoot();
        return root;
    }

    /// <summary>A new object from a template by its key.</summary>
    public static SceneObject Instantiate(string template, SceneObject? parent = null, Vector2? at = null) => throw new NotImplementedException();
    /// <summary>A new object from a template, asleep until it is activated: for <c>Init(...)</c> before Awake.</summary>
    public static SceneObject InstantiateInactive(string template, SceneObject? parent = null, Vector2? at = null) => throw new NotImplementedException();
    public static SceneObject Instantiate(Template template, SceneObject? parent = null, Vector2? at = null) => throw new NotImplementedException();
    /// <summary>A copy of a living object with its subtree; references into the subtree point into the copy.</summary>
    public static SceneObject Instantiate(SceneObject original, SceneObject? parent = null, bool keepWorld = false) => throw new NotImplementedException();
    public static T Instantiate<T>(T original, SceneObject? parent = null, bool keepWorld = false) where T : Component => throw new NotImplementedException();

    /// <summary>The first from the top of the tree.</summary>
    public static T? First<T>(bool inactive = false) where T : class => Root.GetInChildren<T>(inactive);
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
