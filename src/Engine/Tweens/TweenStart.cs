namespace Wickward.Engine;

/// <summary>How a tween learns its first and last value when it begins.</summary>
enum TweenStart : byte
{
    /// <summary>From where it is, to the value named.</summary>
    To,
    /// <summary>By the value named.</summary>
    By,
    /// <summary>To an angle, the shorter way round.</summary>
    Angle,
    /// <summary>Both were named.</summary>
    Given,
    /// <summary>Swings around where it is.</summary>
    Around,
}
