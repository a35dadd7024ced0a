namespace Wickward.Game;

/// <summary>What the runner knows of one routine.</summary>
public sealed class RoutineTask(long id)
{
    public long Id { get; } = id;
    public bool Running = true;
    public bool Paused;
}
