namespace Wickward.Game;

/// <summary>Covers the whole screen while something behind it changes.</summary>
public static class MaskTransitionBridge
{
    public static void PlayMaskTransition(BridgeMaskTransitionInfo maskTransitionInfo) => MaskTransitionController.PlayMaskTransition(maskTransitionInfo);
}
