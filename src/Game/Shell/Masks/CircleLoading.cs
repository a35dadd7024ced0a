using System.Collections;

namespace Wickward.Game;

/// <summary>Says over the whole screen that something is on its way, for at most a few seconds.</summary>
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

    /// <summary>In real time: what it covers may stand still.</summary>
    IEnumerator WaitStop()
    {
        yield return Wait.RealSeconds(Longest);
        CloseMask();
    }
}
