using System.Numerics;

namespace Wickward.Engine;

/// <summary>What the player sees of the world: 18 units high, as wide as the window; never narrower than 24.</summary>
public static class Camera
{
    public static Vector2 Position => throw new NotImplementedException();
    /// <summary>Width and height of the view in units, with zoom.</summary>
    public static Vector2 View => throw new NotImplementedException();
    public static Vector2 ToScreen(Vector2 world) => throw new NotImplementedException();
    public static Vector2 ToWorld(Vector2 screen) => throw new NotImplementedException();
    public static bool Sees(Vector2 world, float margin = 0) => throw new NotImplementedException();
    /// <summary>A push that fades: refreshes instead of adding up, and ignores the time scale.</summary>
    public static void Shake(float strength, float seconds = 0.3f, Vector2? direction = null) => throw new NotImplementedException();
}

/// <summary>A way to look at the scene. The newest active one wins, with a blend.</summary>
public sealed class VirtualCamera : Component
{
    public SceneObject? Follow { get; set; }
    public Vector2 Offset { get; set; }
    public Vector2 Damping { get; set; }
    /// <summary>Half of the height of the view in units.</summary>
    public float HalfHeight { get; set; } = 9;
    public float BlendSeconds { get; set; } = 0.5f;
    /// <summary>A collider whose outline the view stays in; smaller than the view it centres the camera.</summary>
    public Collider? Border { get; set; }
    public void Snap() => throw new NotImplementedException();
}

/// <summary>Several things to be kept in view; follow its object.</summary>
public sealed class TargetGroup : Component
{
    public void Add(SceneObject target, float weight = 1, float radius = 0) => throw new NotImplementedException();
    public void Remove(SceneObject target) => throw new NotImplementedException();
}
