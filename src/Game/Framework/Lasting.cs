namespace Wickward.Game;

/// <summary>Things that live beside the screens and outlast every change of them: there is one of each type, made when it is first asked for.</summary>
static class Lasting<T> where T : Component, new()
{
    static T? s_one;

    public static T One => s_one.IsAlive() ? s_one : s_one = new SceneObject(typeof(T).Name).Add<T>();
}
