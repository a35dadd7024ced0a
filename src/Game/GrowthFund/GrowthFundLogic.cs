namespace Wickward.Game;

/// <summary>Reached rewards of the glass house, and its dots.</summary>
public static class GrowthFundLogic
{
    /// <summary>Each difficulty with the notification that the model sets, and the one that its dot in the list shows.</summary>
    public static readonly IReadOnlyList<(int modeId, string keyIn, string keyOut)> MODE_NOTIFY_KEY =
    [
        (0, "growth-fund-normal-in", "growth-fund-normal-out"), (1, "growth-fund-hard-in", "growth-fund-hard-out"),
        (2, "growth-fund-super-hard-in", "growth-fund-super-hard-out"), (3, "growth-fund-nightmare-in", "growth-fund-nightmare-out"),
        (4, "growth-fund-rogue-in", "growth-fund-rogue-out"),
    ];

    /// <summary>Index of the last reward that is reached in this difficulty; -1 for none.</summary>
    public static int GetReachedIndex(int modeId)
    {
        var progress = MapProgress.ChapterIn(modeId);
        return GrowthFundModel.config.GetIndexOfMilestoneInfo(modeId, progress.chapterIndex, progress.stageIndex);
    }

    /// <summary>Notification that this difficulty's dot shows; null where it has none.</summary>
    public static string? GetModeNotifyKeyOut(int modeId) => modeId >= 0 && modeId < MODE_NOTIFY_KEY.Count ? MODE_NOTIFY_KEY[modeId].keyOut : null;

    public static void CheckingNotifyOnEveryMode()
    {
        foreach (var (mode, key, _) in MODE_NOTIFY_KEY)
            if (MapBridge.GetDifficultyInfo(mode) is { isDisable: false }) NotificationBridge.UpdateReceiver(key, GrowthFundModel.GetTrack(mode).ClaimedIndex < GetReachedIndex(mode));
    }
}
