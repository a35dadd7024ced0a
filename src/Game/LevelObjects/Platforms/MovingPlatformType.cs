namespace Wickward.Game;

public enum MovingPlatformType
{
    /// <summary>Back and forth along the path.</summary>
    PingPong,
    /// <summary>Moves only when driven, and stops at either end.</summary>
    Elevator,
    /// <summary>After the last node on to the first.</summary>
    Loop,
}
