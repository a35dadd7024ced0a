namespace Wickward.Engine;

/// <summary>Losing and closing the window, before which the game saves.</summary>
public static partial class Input
{
    /// <summary>True while the window does not have the focus. Frames go on all the same.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>Raised with true when the window loses its focus or closes, the moment to save, and with false when it is back.</summary>
    public static Signal<bool> PauseChanged = new();
    public static Signal Quitting = new();

    /// <summary>Raises <see cref="PauseChanged"/> once per change; a listener that fails does not keep the others from saving.</summary>
    internal static void TellPause(bool paused)
    {
        if (paused == IsPaused) return;
        IsPaused = paused;
        // Keys released in another window are never reported.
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
