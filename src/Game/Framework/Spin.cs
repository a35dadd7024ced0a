namespace Wickward.Game;

/// <summary>Turns for ever.</summary>
public sealed class Spin : Component
{
    /// <summary>Counter-clockwise.</summary>
    float degreesPerSecond = 90;

    protected override void Update() => Object.LocalRotation += degreesPerSecond * Time.Delta;
}
