namespace Wickward.Game;

/// <summary>Messages from outside are only noted; the token that would let others write is not.</summary>
public static class PushMessaging
{
    public static void Listen() => Platform.Push.Listen(static () => Log.Info("messages: registered"), static from => Log.Info($"Received a new message from: {from}"));
}
