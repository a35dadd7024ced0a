namespace Wickward.Game;

/// <summary>Asks for the mask that covers the screen while something behind it changes.</summary>
public static partial class MaskTransitionController
{
    public static Signal<BridgeMaskTransitionInfo> playMaskTransitionEvent = new();

    /// <summary>Without anybody to draw the mask, what waits for the covered screen runs at once.</summary>
    public static void PlayMaskTransition(BridgeMaskTransitionInfo info)
    {
        if (!playMaskTransitionEvent.IsHeard) info.maskFullScreenCallback?.Invoke();
        else playMaskTransitionEvent.Raise(info);
    }
}
