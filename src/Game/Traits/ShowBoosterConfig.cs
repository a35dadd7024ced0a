namespace Wickward.Game;

/// <summary>Rule for when a run offers a trait at its start.</summary>
public sealed class ShowBoosterConfig
{
    public RemoteProgressionCondition remoteProgressionCondition = new();
    public bool showAtBoss;
}
