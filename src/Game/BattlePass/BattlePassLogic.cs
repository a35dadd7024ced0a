namespace Wickward.Game;

/// <summary>Values that follow from the season's points: lit lamps, the end of the season, the dot at home.</summary>
public static class BattlePassLogic
{
    public const string NOTIFY_KEY_IN = "battle-pass-reward-available";

    /// <summary>Index of the last lamp that the player's points light; -1 for none.</summary>
    public static int ReachedIndex => BattlePassModel.config.GetIndexOfMilestoneInfo(BattlePassBridge.playerBattlePoint);

    /// <summary>End of the season in universal time, in whole seconds like the countdown that shows it.</summary>
    public static DateTime SeasonEnd
    {
        get
        {
            var end = BattlePassModel.StartTime + BattlePassModel.config.Season;
            return end.AddTicks(-(end.Ticks % TimeSpan.TicksPerSecond));
        }
    }

    public static BridgeBattlePassHomeUIInfo GetHomeUIInfo()
    {
        var (config, reached) = (BattlePassModel.config, ReachedIndex);
        return new(config.GetPoint(BattlePassModel.Track.ClaimedIndex), config.GetPoint(reached), BattlePassBridge.playerBattlePoint, config.GetPoint(reached + 1));
    }

    public static void UpdateNotificationState() => NotificationBridge.UpdateReceiver(NOTIFY_KEY_IN, BattlePassModel.Track.ClaimedIndex < ReachedIndex);
}
