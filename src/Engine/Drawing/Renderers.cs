using System.Numerics;

namespace Wickward.Engine;

public enum SpriteMode { Plain, Sliced, Tiled, Filled }

/// <summary>One picture in the world.</summary>
public sealed partial class SpriteRenderer : Renderer
{
    /// <summary>In data the key of the picture.</summary>
    public SpriteFrame? Sprite { get; set; }
    public SpriteMode Mode { get; set; }
    /// <summary>For sliced, tiled and filled pictures, in units.</summary>
    public Vector2 Size { get; set; }
    public FillKind FillKind { get; set; }
    public float Fill { get; set; } = 1;
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    public bool Additive { get; set; }
    /// <summary>Moves the picture inside a tiled area, units a second.</summary>
    public Vector2 Scroll { get; set; }

    public override (Vector2 Min, Vector2 Max) Bounds => throw new NotImplementedException();
    protected internal override void Draw(Canvas canvas) => throw new NotImplementedException();
}
