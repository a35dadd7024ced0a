namespace Wickward.Game;

/// <summary>Masks that cover the whole screen while something behind them changes.</summary>
public static class MaskTransitionBridge
{
    public static void PlayMaskTransition(BridgeMaskTransitionInfo maskTransitionInfo) => MaskTransitionController.PlayMaskTransition(maskTransitionInfo);
}
