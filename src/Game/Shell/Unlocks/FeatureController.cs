namespace Wickward.Game;

/// <summary>Queues the announcements of features, and remembers which were shown.</summary>
static class FeatureController
{
    /// <summary>True when the feature is unlocked and its popup was not shown yet.</summary>
    public static bool NeedsAnnouncement(string featureId) =>
        FeatureModel.GetFeatureUnlockInfo(featureId) is { showPopupFeatureUnlocked: true }
        && !FeatureModel.featureUnlockNotiShowed.GetValueOrDefault(featureId) && FeatureModel.HasReachedUnlockCondition(featureId);

    public static void AddFeatureUnlockNotificationToQueue(string featureId)
    {
        var queue = FeatureModel.featureUnlockQueue;
        if (queue.Contains(featureId)) return;
        // After all with the same priority, which keep their order.
        var place = queue.FindIndex(waiting => Priority(waiting) > Priority(featureId));
        queue.Insert(place < 0 ? queue.Count : place, featureId);
        FeatureModel.Save();
    }

    static int Priority(string featureId) => FeatureModel.GetFeatureInfo(featureId)?.priority ?? int.MaxValue;

    public static void MarkShowedFeatureUnlockNotification(string featureId)
    {
        FeatureModel.featureUnlockNotiShowed[featureId] = true;
        FeatureModel.featureUnlockQueue.Remove(featureId);
        FeatureModel.Save();
    }
}
