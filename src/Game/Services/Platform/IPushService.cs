namespace Wickward.Game;

/// <summary>Receives messages from a server.</summary>
public interface IPushService
{
    void Listen(Action tokenReceived, Action<string> messageFrom);
}
