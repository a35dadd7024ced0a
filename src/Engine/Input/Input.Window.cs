namespace Wickward.Engine;

/// <summary>What the window tells: the game saves before it is left.</summary>
public static partial class Input
{
    static bool s_paused;

    /// <summary>Tells every listener once per change; a failing one does not keep the others from saving.</summary>
    internal static void TellPause(bool paused)
    {
        if (paused == s_paused) return;
        s_paused = paused;
        if (PauseChanged is not { } listeners) return;
        foreach (var listener in listeners.GetInvocationList())
        {
            try { ((Action<bool>)listener)(paused); }
            catch (Exception e) { Log.Error("pause", e); }
        }
    }

    internal static void TellQuitting()
    {
        if (Quitting is not { } listeners) return;
        foreach (var listener in listeners.GetInvocationList())
        {
            try { ((Action)listener)(); }
            catch (Exception e) { Log.Error("quitting", e); }
        }
    }
}
