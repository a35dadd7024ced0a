namespace Wickward.Engine;

/// <summary>How the first and last value of a tween are set when it begins.</summary>
enum TweenStart : byte
{
    /// <summary>From the current value to the given one.</summary>
    To,
    /// <summary>From the current value on by the given one.</summary>
    By,
    /// <summary>From the current angle to the given one, the shorter way round.</summary>
    Angle,
    /// <summary>From one given value to another.</summary>
    Given,
    /// <summary>Swings around the current value.</summary>
    Around,
}
