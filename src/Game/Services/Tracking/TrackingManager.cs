namespace Wickward.Game;

/// <summary>Notes what happened in a local log; nothing leaves the machine.</summary>
public static partial class TrackingManager
{
    public static void Log(string eventName, params ReadOnlySpan<(string name, object value)> parameters) { }
}
