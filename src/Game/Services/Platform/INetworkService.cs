namespace Wickward.Game;

/// <summary>Whether this machine is connected to anything.</summary>
public interface INetworkService
{
    bool IsReachable { get; }
}
