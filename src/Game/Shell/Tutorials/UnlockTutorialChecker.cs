using System.Collections;

namespace Wickward.Game;

/// <summary>Hangs on a thing that is explained when it is first seen, or right after something else was explained.</summary>
public sealed class UnlockTutorialChecker : Component
{
    string m_featureName = "";
    /// <summary>None: the object itself.</summary>
    SceneObject? m_customHandPosition;
    /// <summary>Not before this has been found out.</summary>
    ResearchUnlockFeatureType m_featureType = ResearchUnlockFeatureType.None;
    /// <summary>Comes when a popup closes after this one was shown; once the panel has been left, it is too late for it.</summary>
    string m_after = "";
    /// <summary>Game seconds from its appearance.</summary>
    float m_delay;

    protected override void Awake()
    {
        if (m_after != "") MainController.finishClosingPopupEvent += OnFinishClosingPopup;
    }

    protected override void OnEnable()
    {
        if (!UnlockTutorialBridge.IsDue(m_featureName)) return;
        if (m_after == "") StartRoutine(IShow());
        else if (UnlockTutorialBridge.IsMaskDataShown(m_after)) UnlockTutorialBridge.SetMaskDataShown(m_featureName);
    }

    void OnFinishClosingPopup(PopupType _)
    {
        // What came up meanwhile is read first.
        if (!PopupManager.IsAnyOpen && IsActiveAndEnabled && UnlockTutorialBridge.IsMaskDataShown(m_after) && UnlockTutorialBridge.IsDue(m_featureName)) Show();
    }

    /// <summary>Whoever fills the object has done so by the next frame.</summary>
    IEnumerator IShow()
    {
        yield return m_delay > 0 ? Wait.Seconds(m_delay) : null;
        if (m_featureType == ResearchUnlockFeatureType.None || ResearchBridge.IsFeatureUnlocked(m_featureType)) Show();
    }

    void Show()
    {
        var target = m_customHandPosition ?? Object;
        // What cannot be pressed now is explained another time.
        if (target.GetInChildren<Button>() is null or { Interactable: true }) UnlockTutorialBridge.ShowMask(new(m_featureName, target));
    }
}
