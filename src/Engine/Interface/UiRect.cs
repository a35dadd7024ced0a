using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// The rectangle of an interface element on the canvas of 1920 x 1080 units (y up, origin in the middle of the parent's anchors).
/// Anchors are shares of the parent's rectangle; with equal anchors <see cref="Size"/> is the size, else it is added to the span.
/// </summary>
public sealed partial class UiRect : Component
{
    public Vector2 AnchorMin { get; set; } = new(0.5f);
    public Vector2 AnchorMax { get; set; } = new(0.5f);
    public Vector2 Pivot { get; set; } = new(0.5f);
    /// <summary>Place of the pivot, seen from the anchors.</summary>
    public Vector2 Anchored { get; set; }
    public Vector2 Size { get; set; } = new(100);
    /// <summary>The rectangle seen from the pivot, after layout.</summary>
    public (Vector2 Min, Vector2 Max) Rect => throw new NotImplementedException();
    public Vector2 ActualSize => throw new NotImplementedException();
    /// <summary>Place on the canvas.</summary>
    public Vector2 CanvasPosition { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool Contains(Vector2 canvasPoint) => throw new NotImplementedException();
}

/// <summary>A canvas over the picture of the game; higher orders lie on top and take taps first.</summary>
public sealed partial class UiCanvas : Component
{
    public int Order { get; set; }
    /// <summary>Stands in the world instead of on the screen; 64 units are 1 world unit.</summary>
    public bool InWorld { get; set; }
    /// <summary>Size in canvas units: 1920 x 1080, grown on one axis.</summary>
    public static Vector2 Size => throw new NotImplementedException();
    public static float Scale => throw new NotImplementedException();
    public static Vector2 FromWorld(Vector2 world) => throw new NotImplementedException();
    public static Vector2 ToWorld(Vector2 canvas) => throw new NotImplementedException();
}

/// <summary>Fades, disables or lets taps through for a whole subtree.</summary>
public sealed partial class UiGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    public bool BlocksInput { get; set; } = true;
    public bool IgnoreParents { get; set; }
}
