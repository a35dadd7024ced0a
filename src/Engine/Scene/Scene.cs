using System.Numerics;

namespace Wickward.Engine;

/// <summary>The living scene: making, copying, finding and destroying objects.</summary>
public static class Scene
{
    /// <summary>Everything hangs below this object.</summary>
    public static SceneObject Root => throw new NotImplementedException();

    /// <summary>A new object from a template by its key.</summary>
    public static SceneObject Instantiate(string template, SceneObject? parent = null, Vector2? at = null) => throw new NotImplementedException();
    /// <summary>A new object from a template, asleep until it is activated: for <c>Init(...)</c> before Awake.</summary>
    public static SceneObject InstantiateInactive(string template, SceneObject? parent = null, Vector2? at = null) => throw new NotImplementedException();
    public static SceneObject Instantiate(Template template, SceneObject? parent = null, Vector2? at = null) => throw new NotImplementedException();
    /// <summary>A copy of a living object with its subtree; references into the subtree point into the copy.</summary>
    public static SceneObject Instantiate(SceneObject original, SceneObject? parent = null, bool keepWorld = false) => throw new NotImplementedException();
    public static T Instantiate<T>(T original, SceneObject? parent = null, bool keepWorld = false) where T : Component => throw new NotImplementedException();

    /// <summary>Gone at once for everybody who asks, removed at the end of the frame. The delay is in game seconds.</summary>
    public static void Destroy(SceneObject? o, float delay = 0) => throw new NotImplementedException();
    public static void Destroy(Component? c) => throw new NotImplementedException();

    public static T? First<T>(bool inactive = false) where T : class => throw new NotImplementedException();
    public static void All<T>(List<T> into, bool inactive = false) where T : class => throw new NotImplementedException();

    /// <summary>True while a whole level is being torn down: no explosions, no loot.</summary>
    public static bool TearingDown => throw new NotImplementedException();
    /// <summary>Destroys at once with <see cref="TearingDown"/> set.</summary>
    public static void TearDown(SceneObject root) => throw new NotImplementedException();
}
