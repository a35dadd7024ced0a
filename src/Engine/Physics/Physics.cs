using System.Numerics;

namespace Wickward.Engine;

public enum Triggers { Leave, Take, Only }

public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    public bool Hit => Collider != null;
    public SceneObject Object => Collider.Object;
}

/// <summary>The physics world: which layers meet, and questions about who stands where. Answers come in stable order, into the caller's lists.</summary>
public static class Physics
{
    public const float Gravity = 20;
    public const int AllLayers = -1;

    /// <summary>Which layers are solid with each other, and which report triggers. From the game's data.</summary>
    public static void SetLayers(Action<LayerTable> fill) => throw new NotImplementedException();

    public static void OverlapBox(Vector2 centre, Vector2 size, float degrees, int layers, List<Collider> into, Triggers triggers = Triggers.Take) => throw new NotImplementedException();
    public static void OverlapCircle(Vector2 centre, float radius, int layers, List<Collider> into, Triggers triggers = Triggers.Take) => throw new NotImplementedException();
    public static void OverlapPolygon(ReadOnlySpan<Vector2> corners, int layers, List<Collider> into, Triggers triggers = Triggers.Take) => throw new NotImplementedException();
    public static void OverlapCollider(Collider collider, int layers, List<Collider> into, Triggers triggers = Triggers.Take) => throw new NotImplementedException();
    public static Collider? OverlapPoint(Vector2 point, int layers, Triggers triggers = Triggers.Take) => throw new NotImplementedException();
    public static bool AnyInBox(Vector2 centre, Vector2 size, float degrees, int layers, Triggers triggers = Triggers.Leave) => throw new NotImplementedException();
    public static bool AnyInCircle(Vector2 centre, float radius, int layers, Triggers triggers = Triggers.Leave) => throw new NotImplementedException();

    /// <summary>Nearest hit; colliders that the ray starts in are not reported.</summary>
    public static RayHit Ray(Vector2 from, Vector2 direction, float length, int layers, Triggers triggers = Triggers.Leave) => throw new NotImplementedException();
    /// <summary>As <see cref="Ray"/>, but a start inside something is a hit at the start: for finding free space.</summary>
    public static RayHit FreeRay(Vector2 from, Vector2 direction, float length, int layers) => throw new NotImplementedException();
    public static void RayAll(Vector2 from, Vector2 direction, float length, int layers, List<RayHit> into, Triggers triggers = Triggers.Leave) => throw new NotImplementedException();
    public static RayHit Line(Vector2 from, Vector2 to, int layers, Triggers triggers = Triggers.Leave) => throw new NotImplementedException();
    public static RayHit BoxCast(Vector2 centre, Vector2 size, float degrees, Vector2 direction, float length, int layers, Triggers triggers = Triggers.Leave) => throw new NotImplementedException();
    public static RayHit CircleCast(Vector2 centre, float radius, Vector2 direction, float length, int layers, Triggers triggers = Triggers.Leave) => throw new NotImplementedException();

    public static void IgnoreCollision(Collider a, Collider b, bool ignore) => throw new NotImplementedException();

    /// <summary>One fixed step: bodies move, then contacts and triggers are reported. Called by the game loop.</summary>
    internal static void Advance() => throw new NotImplementedException();
    /// <summary>Sets <see cref="SceneObject.DrawOffset"/> of moving bodies for this frame.</summary>
    internal static void Interpolate(float fraction) => throw new NotImplementedException();
    internal static void Reset() => throw new NotImplementedException();
}

/// <summary>Names of layers and which of them meet.</summary>
public sealed class LayerTable
{
    public void Name(int layer, string name) => throw new NotImplementedException();
    public void Solid(int a, int b) => throw new NotImplementedException();
    public void Touch(int a, int b) => throw new NotImplementedException();
}

/// <summary>A field that holds several layers; in data a list of names.</summary>
public readonly record struct LayerMask(int Bits)
{
    public static implicit operator int(LayerMask mask) => mask.Bits;
    public static implicit operator LayerMask(int bits) => new(bits);
    public bool Has(int layer) => (Bits >> layer & 1) != 0;
}

public static class Layers
{
    public static int ByName(string name) => throw new NotImplementedException();
    public static string NameOf(int layer) => throw new NotImplementedException();
    public static LayerMask Mask(params ReadOnlySpan<string> names) => throw new NotImplementedException();
}
