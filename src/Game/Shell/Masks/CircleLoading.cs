using System.Collections;

namespace Wickward.Game;

/// <summary>Covers the screen with a circle while something loads, for a few seconds at most.</summary>
public sealed class CircleLoading : Component
{
    const float Longest = 5;

    SceneObject m_whiteBackgroundFader = null!, m_blackBackgroundFader = null!;
    Routine? m_stop;

    protected override void Awake() => MainController.activeLoadingEvent += OnActive;

    void OnActive(CircleLoadingMaskInfo maskInfo)
    {
        var fader = GetFadeMask(maskInfo.maskType);
        if (maskInfo.active) fader.SetActive(true);
        else CloseMask();
        for (var i = 0; i < fader.ChildCount; i++) fader.Children[i].SetActive(i == maskInfo.childIndex);
        StopRoutine(m_stop);
        if (maskInfo.active) m_stop = StartRoutine(WaitStop());
    }

    SceneObject GetFadeMask(CircleLoadingMaskType type) => type == CircleLoadingMaskType.WhiteBackground ? m_whiteBackgroundFader : m_blackBackgroundFader;

    void CloseMask()
    {
        m_whiteBackgroundFader.SetActive(false);
        m_blackBackgroundFader.SetActive(false);
    }

    /// <summary>Closes the circle after a while, in real time, as the game may be paused behind it.</summary>
    IEnumerator WaitStop()
    {
        yield return Wait.RealSeconds(Longest);
        CloseMask();
    }
}
