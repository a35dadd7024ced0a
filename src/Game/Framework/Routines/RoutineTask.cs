namespace Wickward.Game;

/// <summary>State of a routine that <see cref="RoutineManager"/> runs.</summary>
public sealed class RoutineTask(long id)
{
    public long Id { get; } = id;
    public bool Running = true;
    public bool Paused;
}
