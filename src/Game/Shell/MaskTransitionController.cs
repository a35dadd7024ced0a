namespace Wickward.Game;

/// <summary>Signal for the masks that cover the screen while something behind them changes.</summary>
public static partial class MaskTransitionController
{
    public static Signal<BridgeMaskTransitionInfo> playMaskTransitionEvent = new();

    /// <summary>Plays a mask. Without a view to draw it, as in tests, the callback for the covered screen runs at once.</summary>
    public static void PlayMaskTransition(BridgeMaskTransitionInfo info)
    {
        if (!playMaskTransitionEvent.IsHeard) info.maskFullScreenCallback?.Invoke();
        else playMaskTransitionEvent.Raise(info);
    }
}
