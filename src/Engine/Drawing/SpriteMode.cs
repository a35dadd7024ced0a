namespace Wickward.Engine;

/// <summary>How a picture fills its size.</summary>
public enum SpriteMode { Plain, Sliced, Tiled, Filled }
