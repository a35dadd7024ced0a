using System.Numerics;

namespace Wickward.Engine;

/// <summary>A node of the scene: place, name, tag, layer, children, components.</summary>
public sealed class SceneObject
{
    public SceneObject(string name = "", SceneObject? parent = null) => throw new NotImplementedException();

    public string Name { get; set; } = "";
    public string Tag { get; set; } = "";
    /// <summary>Bit number of the layer, 0 to 31.</summary>
    public int Layer { get; set; }

    /// <summary>False from the moment of <see cref="Scene.Destroy(SceneObject, float)"/> on. Everybody asks this; use <c>o.IsAlive()</c> where null is possible.</summary>
    public bool Alive => throw new NotImplementedException();

    public bool ActiveSelf => throw new NotImplementedException();
    public bool ActiveInTree => throw new NotImplementedException();
    public void SetActive(bool active) => throw new NotImplementedException();

    public SceneObject? Parent { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public void SetParent(SceneObject? parent, bool keepWorld) => throw new NotImplementedException();
    /// <summary>Living children in sibling order.</summary>
    public IReadOnlyList<SceneObject> Children => throw new NotImplementedException();
    public int ChildCount => throw new NotImplementedException();
    public int SiblingIndex { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public Vector2 LocalPosition { get; set; }
    /// <summary>Degrees counter-clockwise.</summary>
    public float LocalRotation { get; set; }
    public Vector2 LocalScale { get; set; } = Vector2.One;
    public Vector2 Position { get; set; }
    public float Rotation { get; set; }
    /// <summary>Signs tell mirroring: x below 0 faces left.</summary>
    public Vector2 WorldScale => throw new NotImplementedException();
    public Matrix3x2 LocalToWorld => throw new NotImplementedException();
    public Vector2 ToWorld(Vector2 local) => throw new NotImplementedException();
    public Vector2 ToLocal(Vector2 world) => throw new NotImplementedException();

    /// <summary>Where the object is drawn: bodies are shown between their last two steps. The camera follows this place.</summary>
    public Matrix3x2 DrawMatrix => throw new NotImplementedException();
    public Vector2 DrawPosition => throw new NotImplementedException();
    /// <summary>Set by physics; children are drawn with it, too.</summary>
    public Vector2 DrawOffset { get; set; }

    /// <summary>Grows whenever the world placement changed, so that colliders and pictures need not compare.</summary>
    public int PlacementVersion => throw new NotImplementedException();

    public T Add<T>() where T : Component, new() => throw new NotImplementedException();
    public Component Add(Type type) => throw new NotImplementedException();
    /// <summary>First component of the type or interface.</summary>
    public T? Get<T>() where T : class => throw new NotImplementedException();
    public T Need<T>() where T : class => throw new NotImplementedException();
    public T? GetInChildren<T>(bool inactive = false) where T : class => throw new NotImplementedException();
    public T? GetInParents<T>(bool inactive = false) where T : class => throw new NotImplementedException();
    public void GetAll<T>(List<T> into) where T : class => throw new NotImplementedException();
    public void GetAllInChildren<T>(List<T> into, bool inactive = false) where T : class => throw new NotImplementedException();
    /// <summary>By name or path ("panel/button"), also inactive ones.</summary>
    public SceneObject? Find(string path) => throw new NotImplementedException();
    /// <summary>By name anywhere below.</summary>
    public SceneObject? FindDeep(string name) => throw new NotImplementedException();

    /// <summary>Calls every operation of this name on all components, public or private, with 0 or 1 argument. Nobody listening is fine.</summary>
    public void SendMessage(string method, object? argument = null) => throw new NotImplementedException();
    public void SendMessageUpwards(string method, object? argument = null) => throw new NotImplementedException();

    /// <summary>Path from the root, for messages.</summary>
    public string FullPath => throw new NotImplementedException();
}
