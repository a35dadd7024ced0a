using System.Collections;

namespace Wickward.Game;

/// <summary>Shows a guide for its object when this first appears, or after another guide was shown.</summary>
public sealed class UnlockTutorialChecker : Component
{
    string m_featureName = "";
    /// <summary>Target of the guide; null for the object itself.</summary>
    SceneObject? m_customHandPosition;
    /// <summary>Research that must be found out before.</summary>
    ResearchUnlockFeatureType m_featureType = ResearchUnlockFeatureType.None;
    /// <summary>Name of another guide after which this one comes, when its popup closes. If the panel was left before, this one is dropped.</summary>
    string m_after = "";
    /// <summary>Game seconds between the appearance of the object and the guide.</summary>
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
        // A popup that has opened meanwhile comes first.
        if (!PopupManager.IsAnyOpen && IsActiveAndEnabled && UnlockTutorialBridge.IsMaskDataShown(m_after) && UnlockTutorialBridge.IsDue(m_featureName)) Show();
    }

    /// <summary>Waits at least a frame, as the object may be filled after it appears.</summary>
    IEnumerator IShow()
    {
        yield return m_delay > 0 ? Wait.Seconds(m_delay) : null;
        if (m_featureType == ResearchUnlockFeatureType.None || ResearchBridge.IsFeatureUnlocked(m_featureType)) Show();
    }

    void Show()
    {
        var target = m_customHandPosition ?? Object;
        // A button that cannot be pressed now is explained another time.
        if (target.GetInChildren<Button>() is null or { Interactable: true }) UnlockTutorialBridge.ShowMask(new(m_featureName, target));
    }
}
