namespace Wickward.Game;

/// <summary>
/// The masks behind which screens and panels change: two slanted wipes and a fade. They block all input until they open again. A mask that
/// was left closed opens by itself after a while.
/// </summary>
public sealed class MaskTransitionView : Component
{
    float m_transitionInOutDuration = 0.2f, m_fullScreenFadingIdleDuration = 0.175f;
    /// <summary>Real seconds after which a closed mask opens by itself; longer than any change of screen may take.</summary>
    float m_longestCover = 14;
    UiWipe m_topRightToBottomLeftMask = null!, m_bottomLeftToTopRightMask = null!, m_fullScreenFadingMask = null!;
    LoadingIcon m_iconLoading = null!;

    [Live] ScreenMask m_topRightToBottomLeft = null!, m_bottomLeftToTopRight = null!, m_fullScreenFading = null!;
    [Live] float m_coveredFor;

    protected override void Awake()
    {
        m_topRightToBottomLeft = new(m_topRightToBottomLeftMask, m_iconLoading);
        m_bottomLeftToTopRight = new(m_bottomLeftToTopRightMask, m_iconLoading);
        m_fullScreenFading = new(m_fullScreenFadingMask, m_iconLoading);
        MaskTransitionController.playMaskTransitionEvent += OnPlayMaskTransition;
    }

    protected override void OnDestroy()
    {
        m_topRightToBottomLeft.Stop();
        m_bottomLeftToTopRight.Stop();
        m_fullScreenFading.Stop();
    }

    void OnPlayMaskTransition(BridgeMaskTransitionInfo info)
    {
        var (seconds, rest) = (info.isUseCustomInOutMaskDuration ? info.customInOutMaskDuration : m_transitionInOutDuration, info.delayOutMaskDuration);
        m_coveredFor = 0;
        if (info.transitionType is MaskTransitionType.TopRightToBottomLeft or MaskTransitionType.BottomLeftToTopRight) SoundManager.PlaySound("ui-slide");
        switch (info.transitionType)
        {
            case MaskTransitionType.TopRightToBottomLeft: m_topRightToBottomLeft.Close(seconds, info.maskFullScreenCallback, rest); break;
            case MaskTransitionType.BottomLeftToTopRight: m_bottomLeftToTopRight.Close(seconds, info.maskFullScreenCallback, rest); break;
            case MaskTransitionType.FullScreenFading: m_fullScreenFading.Close(seconds, info.maskFullScreenCallback, rest + m_fullScreenFadingIdleDuration); break;
            case MaskTransitionType.FullScreenFadingIn: m_fullScreenFading.Close(seconds, info.maskFullScreenCallback); break;
            case MaskTransitionType.FullScreenFadingOut: m_fullScreenFading.Open(rest + m_fullScreenFadingIdleDuration, seconds); break;
        }
    }

    protected override void Update()
    {
        if (!m_fullScreenFading.IsLeftClosed || AdsManager.Showing) m_coveredFor = 0;
        else if ((m_coveredFor += Time.RealDelta) > m_longestCover)
        {
            Log.Error("the mask was left closed: it opens by itself");
            m_coveredFor = 0;
            m_fullScreenFading.Open(0, m_transitionInOutDuration);
        }
    }
}
