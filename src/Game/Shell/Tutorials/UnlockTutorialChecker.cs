using System.Collections;

namespace Wickward.Game;

/// <summary>Hangs on a thing that is to be explained when it is first seen: a control of a run, a card of the way on.</summary>
public sealed class UnlockTutorialChecker : Component
{
    /// <summary>None: the object itself.</summary>
    SceneObject? m_customHandPosition;
    string m_featureName = "";
    /// <summary>Not before this has been found out.</summary>
    ResearchUnlockFeatureType m_featureType = ResearchUnlockFeatureType.None;
    /// <summary>Game seconds from its appearance.</summary>
    float m_delay = 1;

    protected override void OnEnable()
    {
        if (m_featureType != ResearchUnlockFeatureType.None && !ResearchBridge.IsFeatureUnlocked(m_featureType)) return;
        if (UnlockTutorialBridge.IsDue(m_featureName)) StartRoutine(IShow());
    }

    IEnumerator IShow()
    {
        yield return Wait.Seconds(m_delay);
        UnlockTutorialBridge.ShowMask(new(m_featureName, m_customHandPosition ?? Object));
    }
}
