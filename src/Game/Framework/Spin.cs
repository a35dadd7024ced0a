namespace Wickward.Game;

/// <summary>Turns an object without end.</summary>
public sealed class Spin : Component
{
    /// <summary>Counter-clockwise.</summary>
    float degreesPerSecond = 90;

    protected override void Update() => Object.LocalRotation += degreesPerSecond * Time.Delta;
}
