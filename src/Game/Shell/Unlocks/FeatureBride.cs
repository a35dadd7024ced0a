namespace Wickward.Game;

/// <summary>Features of the home screen: which are unlocked, and which unlocks are still to be announced.</summary>
public static class FeatureBride
{
    public const string FEATURE_ID_UPGRADE = "upgrade", FEATURE_ID_RESEARCH = "research", FEATURE_ID_SHOP = "shop", FEATURE_ID_INVENTORY = "inventory";

    public static void Init(FeatureConfigObject configObject)
    {
        FeatureModel.Init(configObject);
        SceneNames.AddPopup(PopupType.FeatureUnlock, static () => GetFeatureInfo(FEATURE_ID_SHOP));
    }
    /// <summary>Replaces the conditions of the content by those of the remote value; null brings them back.</summary>
    public static void Init(FeatureConfigOverride? configOverride) => FeatureModel.featureConfigOverride = configOverride;

    public static IReadOnlyList<FeatureInfo> GetFeatures() => FeatureModel.config.features;
    public static FeatureInfo? GetFeatureInfo(string featureId) => FeatureModel.GetFeatureInfo(featureId);
    public static FeatureUnlockInfo? GetFeatureUnlockInfo(string featureId) => FeatureModel.GetFeatureUnlockInfo(featureId);
    /// <summary>True when the feature is unlocked.</summary>
    public static bool HasReachedUnlockCondition(string featureId) => FeatureModel.HasReachedUnlockCondition(featureId);

    /// <summary>True for features whose unlock is announced in a popup.</summary>
    public static bool CanShowUnlockNotification(string featureId) => GetFeatureUnlockInfo(featureId) is { showPopupFeatureUnlocked: true };
    /// <summary>True when this popup was shown.</summary>
    public static bool HasShowedFeatureUnlockNotification(string featureId) => FeatureModel.featureUnlockNotiShowed.GetValueOrDefault(featureId);
    /// <summary>True when this popup waits to be shown.</summary>
    public static bool HasFeatureUnlockNotificationInQueue(string featureId) => FeatureModel.featureUnlockQueue.Contains(featureId);
    /// <summary>Queues the popup that announces a feature.</summary>
    public static void AddFeatureUnlockNotificationToQueue(string featureId) => FeatureController.AddFeatureUnlockNotificationToQueue(featureId);
    /// <summary>Remembers a feature as announced.</summary>
    public static void MarkShowedFeatureUnlockNotification(string featureId) => FeatureController.MarkShowedFeatureUnlockNotification(featureId);
    public static int GetFeatureUnlockNotificationQueueCount() => FeatureModel.featureUnlockQueue.Count;
    /// <summary>Id of the next feature to announce; empty for none.</summary>
    public static string GetFeatureUnlockNotificationFromQueue() => FeatureModel.featureUnlockQueue is [var first, ..] ? first : "";

    /// <summary>True when a feature is unlocked whose announcement was not shown yet.</summary>
    public static bool HasAnyFeatureNeedToShowUnlockNotification()
    {
        foreach (var feature in GetFeatures())
            if (FeatureController.NeedsAnnouncement(feature.id)) return true;
        return false;
    }

    /// <summary>Counts the time that is played, for the wheel at the fair.</summary>
    public static void Update(float unscaledDeltaTime) => LuckyWheelBridge.Update(unscaledDeltaTime);
    /// <summary>Saves the time that was played.</summary>
    public static void SaveData() => LuckyWheelBridge.SaveData();
}
