namespace Wickward.Game;

/// <summary>What lives beside the screens and outlasts every change of them.</summary>
public static class Lasting
{
    static SceneObject? s_root;

    /// <summary>Whoever clears the scene leaves this object alone.</summary>
    public static SceneObject Root => s_root.IsAlive() ? s_root : s_root = new SceneObject("lasting");

    /// <summary>The one component of this type, made when it is first asked for.</summary>
    public static T Get<T>() where T : Component, new() =>
        Known<T>.One.IsAlive() ? Known<T>.One : Known<T>.One = new SceneObject(typeof(T).Name, Root).Add<T>();

    static class Known<T> where T : Component
    {
        public static T? One;
    }
}
