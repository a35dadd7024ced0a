namespace Wickward.Game;

/// <summary>Notes messages from a server in the log, but not the token that would let others send some.</summary>
public static class PushMessaging
{
    public static void Listen() => Platform.Push.Listen(static () => Log.Info("messages: registered"), static from => Log.Info($"Received a new message from: {from}"));
}
