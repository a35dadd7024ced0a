namespace Wickward.Game;

public enum MovingPlatformType
{
    /// <summary>Goes back and forth along the path.</summary>
    PingPong,
    /// <summary>Moves only when driven, and stops at either end.</summary>
    Elevator,
    /// <summary>Goes on from the last node to the first.</summary>
    Loop,
}
