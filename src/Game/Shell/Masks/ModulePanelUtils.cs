namespace Wickward.Game;

/// <summary>Changes of panels behind a mask: a fade for most, a slide for some. Panels that load longer lift the mask themselves with FullScreenPanelPartClose.</summary>
public static class ModulePanelUtils
{
    /// <summary>Seconds by which the mask opens earlier than usual.</summary>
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
