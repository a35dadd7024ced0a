namespace Wickward.Game;

/// <summary>Turns an object without end.</summary>
public sealed class Spin : Component
{
    /// <summary>Positive values turn counter-clockwise.</summary>
    float degreesPerSecond = 90;

    protected override void Update() => Object.LocalRotation += degreesPerSecond * Time.Delta;
}
