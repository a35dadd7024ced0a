namespace Wickward.Game;

/// <summary>Objects that outlast every change of screens.</summary>
public static class Lasting
{
    static SceneObject? s_root;

    /// <summary>Parent of all lasting objects. Clearing the scene leaves it alone.</summary>
    public static SceneObject Root => s_root.IsAlive() ? s_root : s_root = new SceneObject("lasting");

    /// <summary>The one component of this type, created when it is first asked for.</summary>
    public static T Get<T>() where T : Component, new() =>
        Known<T>.One.IsAlive() ? Known<T>.One : Known<T>.One = new SceneObject(typeof(T).Name, Root).Add<T>();

    static class Known<T> where T : Component
    {
        public static T? One;
    }
}
