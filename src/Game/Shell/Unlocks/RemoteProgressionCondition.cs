namespace Wickward.Game;

/// <summary>A condition of progress as remote values write it.</summary>
public sealed class RemoteProgressionCondition
{
    public int run_index;
    public int world_level_index;
    public int level_index;
    public int world_index;
    public int ngplus_index;
}
