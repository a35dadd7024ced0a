namespace Wickward.Game;

/// <summary>Messages from outside.</summary>
public interface IPushService
{
    void Listen(Action tokenReceived, Action<string> messageFrom);
}
