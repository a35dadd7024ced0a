namespace Wickward.Game;

/// <summary>A rectangle on a floor, in units.</summary>
public readonly record struct FloorArea(float Left, float Bottom, float Right, float Top)
{
    public Vector2 Size => new(Right - Left, Top - Bottom);
    public Vector2 Middle => new((Left + Right) / 2, (Bottom + Top) / 2);
}
