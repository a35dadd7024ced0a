namespace Wickward.Game;

/// <summary>Which features of the home screen are open to the player, and which are still to be announced.</summary>
public static class FeatureBride
{
    public const string FEATURE_ID_UPGRADE = "upgrade", FEATURE_ID_RESEARCH = "research", FEATURE_ID_SHOP = "shop", FEATURE_ID_INVENTORY = "inventory";

    public static void Init(FeatureConfigObject configObject)
    {
        FeatureModel.Init(configObject);
        SceneNames.AddPopup(PopupType.FeatureUnlock, static () => GetFeatureInfo(FEATURE_ID_SHOP));
    }
    /// <summary>None: the goals of the content count again.</summary>
    public static void Init(FeatureConfigOverride? configOverride) => FeatureModel.featureConfigOverride = configOverride;

    public static IReadOnlyList<FeatureInfo> GetFeatures() => FeatureModel.config.features;
    public static FeatureInfo? GetFeatureInfo(string featureId) => FeatureModel.GetFeatureInfo(featureId);
    public static FeatureUnlockInfo? GetFeatureUnlockInfo(string featureId) => FeatureModel.GetFeatureUnlockInfo(featureId);
    public static bool HasReachedUnlockCondition(string featureId) => FeatureModel.HasReachedUnlockCondition(featureId);

    public static bool CanShowUnlockNotification(string featureId) => GetFeatureUnlockInfo(featureId) is { showPopupFeatureUnlocked: true };
    public static bool HasShowedFeatureUnlockNotification(string featureId) => FeatureModel.featureUnlockNotiShowed.GetValueOrDefault(featureId);
    public static bool HasFeatureUnlockNotificationInQueue(string featureId) => FeatureModel.featureUnlockQueue.Contains(featureId);
    public static void AddFeatureUnlockNotificationToQueue(string featureId) => FeatureController.AddFeatureUnlockNotificationToQueue(featureId);
    public static void MarkShowedFeatureUnlockNotification(string featureId) => FeatureController.MarkShowedFeatureUnlockNotification(featureId);
    public static int GetFeatureUnlockNotificationQueueCount() => FeatureModel.featureUnlockQueue.Count;
    public static string GetFeatureUnlockNotificationFromQueue() => FeatureModel.featureUnlockQueue is [var first, ..] ? first : "";

    public static bool HasAnyFeatureNeedToShowUnlockNotification()
    {
        foreach (var feature in GetFeatures())
            if (FeatureController.NeedsAnnouncement(feature.id)) return true;
        return false;
    }

    public static void Update(float unscaledDeltaTime) => LuckyWheelBridge.Update(unscaledDeltaTime);
    public static void SaveData() => LuckyWheelBridge.SaveData();
}
