namespace Wickward.Game;

/// <summary>Tells whether this computer has a network connection.</summary>
public interface INetworkService
{
    bool IsReachable { get; }
}
