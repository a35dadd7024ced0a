namespace Wickward.Game;

public record struct BridgeMaskTransitionInfo(MaskTransitionType transitionType, Action? maskFullScreenCallback = null,
    bool isUseCustomInOutMaskDuration = false, float customInOutMaskDuration = 0, float delayOutMaskDuration = 0);
