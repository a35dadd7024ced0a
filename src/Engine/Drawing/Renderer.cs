using System.Numerics;

namespace Wickward.Engine;

/// <summary>Something seen in the world. Drawn by sorting group, order, then place in the tree.</summary>
public abstract class Renderer : Component
{
    public int Order { get; set; }
    public Color Color { get; set; } = Color.White;

    /// <summary>Filled with one colour by this share: hit flash.</summary>
    public Color FillColor { get; set; } = Color.White;
    public float FillPhase { get; set; }
    public float Brightness { get; set; } = 1;
    /// <summary>0 coloured, 1 grey.</summary>
    public float Grey { get; set; }

    /// <summary>World box, for leaving out what the camera does not see.</summary>
    public abstract (Vector2 Min, Vector2 Max) Bounds { get; }
    protected internal abstract void Draw(Canvas canvas);
}

/// <summary>Its whole subtree is drawn as one, in its order.</summary>
public sealed class SortingGroup : Component
{
    public int Order { get; set; }
}
