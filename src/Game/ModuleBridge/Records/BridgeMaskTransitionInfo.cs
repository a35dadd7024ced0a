namespace Wickward.Game;

/// <summary>A transition between two screens: the form of the mask, what happens while it covers the screen, and its times.</summary>
public record struct BridgeMaskTransitionInfo(MaskTransitionType transitionType, Action? maskFullScreenCallback = null,
    bool isUseCustomInOutMaskDuration = false, float customInOutMaskDuration = 0, float delayOutMaskDuration = 0);
