namespace Wickward.Game;

/// <summary>A door at home has opened.</summary>
public sealed class PopupFeatureUnlock : PopupUnlock
{
    [Live] string m_featureId = "";

    protected override (SpriteFrame? icon, string name)? Next()
    {
        m_featureId = FeatureBride.GetFeatureUnlockNotificationFromQueue();
        return FeatureBride.GetFeatureInfo(m_featureId) is { } info ? (info.icon, info.name) : null;
    }

    protected override void Confirm() => FeatureBride.MarkShowedFeatureUnlockNotification(m_featureId);
    protected override void Close() => ModuleBridge.CloseFeatureUnlockPopup();
}
