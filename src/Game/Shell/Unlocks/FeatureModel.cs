namespace Wickward.Game;

/// <summary>Config of the features, and which were announced or wait for it.</summary>
static class FeatureModel
{
    const string S_KEY_FEATURE_UNLOCK_NOTIFICATION_SHOWED = "feature-unlock-notification-showed",
        S_KEY_FEATURE_UNLOCK_NOTIFICATION_QUEUE = "feature-unlock-notification-queue";

    public static FeatureConfigObject config { get; private set; } = new();
    public static FeatureConfigOverride? featureConfigOverride;
    public static Dictionary<string, bool> featureUnlockNotiShowed { get; private set; } = [];
    public static List<string> featureUnlockQueue { get; private set; } = [];

    public static void Init(FeatureConfigObject configObject)
    {
        config = configObject;
        featureConfigOverride = null;
        featureUnlockNotiShowed = ModuleDataUtils.GetDicWithConverter<string, bool>(S_KEY_FEATURE_UNLOCK_NOTIFICATION_SHOWED);
        featureUnlockQueue = ModuleDataUtils.GetListWithConverter<string>(S_KEY_FEATURE_UNLOCK_NOTIFICATION_QUEUE);
        // A feature that this version does not have could never be confirmed, and would block the others.
        featureUnlockQueue.RemoveAll(id => GetFeatureInfo(id) == null);
    }

    public static void Save()
    {
        ModuleDataUtils.SetDicWithConverter(S_KEY_FEATURE_UNLOCK_NOTIFICATION_SHOWED, featureUnlockNotiShowed);
        ModuleDataUtils.SetListWithConverter(S_KEY_FEATURE_UNLOCK_NOTIFICATION_QUEUE, featureUnlockQueue);
        Store.Save();
    }

    public static FeatureInfo? GetFeatureInfo(string featureId) => config.features.Find(feature => feature.id == featureId);

    /// <summary>Conditions of a feature. A row of the remote value replaces the content's own as a whole.</summary>
    public static FeatureUnlockInfo? GetFeatureUnlockInfo(string featureId) =>
        featureConfigOverride?.configs?.Find(goal => goal.featureId == featureId) ?? config.unlockInfos.Find(goal => goal.featureId == featureId);

    /// <summary>True when all conditions are met. Asked anew each time, as a remote value can also lock a feature again.</summary>
    public static bool HasReachedUnlockCondition(string featureId) =>
        GetFeatureUnlockInfo(featureId) is { } goal
        && PanelCompleteBridge.GetShowPanelCompleteCount() >= goal.unlockAtRun
        && MapBridge.GetHighestWorldIndexUnlockedInAllCompleteGameTime() >= goal.unlockAtWorld
        && MapProgress.In(0).GetHighestLevelIndex(goal.unlockAtWorld) >= goal.unlockAtLevel;
}
