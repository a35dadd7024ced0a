namespace Wickward.Game;

/// <summary>How panels change behind a mask: it fades for most, slides for some, and for those that load longest the new panel lifts it.</summary>
public static class ModulePanelUtils
{
    /// <summary>The mask begins to lift a little before its rest is over.</summary>
    const float Early = -0.175f;

    public static void OpenPanelWithFullMaskType(Action openCallback) => Play(MaskTransitionType.FullScreenFading, openCallback, Early);
    public static void ClosePanelWithFullMaskType(Action closeCallback) => Play(MaskTransitionType.FullScreenFading, closeCallback, Early);
    public static void FullScreenPanelPartOpen(Action openCallback) => Play(MaskTransitionType.FullScreenFadingIn, openCallback, 0);
    public static void FullScreenPanelPartClose() => Play(MaskTransitionType.FullScreenFadingOut, null, Early);
    public static void OpenPanelWithSlideMaskType(Action openCallback) => Play(MaskTransitionType.TopRightToBottomLeft, openCallback, 0);
    public static void ClosePanelWithSlideMaskType(Action closeCallback) => Play(MaskTransitionType.BottomLeftToTopRight, closeCallback, 0);

    static void Play(MaskTransitionType type, Action? callback, float delayOut) =>
        MaskTransitionController.PlayMaskTransition(new(type, callback, delayOutMaskDuration: delayOut));
}
