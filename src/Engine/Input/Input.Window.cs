namespace Wickward.Engine;

/// <summary>What the window tells: the game saves before it is left.</summary>
public static partial class Input
{
    /// <summary>Nobody is looking at the window. Frames go on all the same.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>The window lost its focus, is being closed, or came back: save first.</summary>
    public static Signal<bool> PauseChanged = new();
    public static Signal Quitting = new();

    /// <summary>Tells every listener once per change; a failing one does not keep the others from saving.</summary>
    internal static void TellPause(bool paused)
    {
        if (paused == IsPaused) return;
        IsPaused = paused;
        // Keys that are let go elsewhere are never reported.
        if (paused) LetEverythingGo();
        PauseChanged.Raise(paused);
    }

    internal static void TellQuitting() => Quitting.Raise();

    static void LetEverythingGo()
    {
        s_heldKeys.Clear();
        ReleaseAll();
        Ui.ForgetHeld();
    }
}
