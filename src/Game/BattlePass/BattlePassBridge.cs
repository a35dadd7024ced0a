namespace Wickward.Game;

/// <summary>The lamp road: points from the notice board light one lamp after the other, until the season ends.</summary>
public static class BattlePassBridge
{
    public const int ID_BATTLE_POINT = ResourceBridge.ID_BATTLE_POINT;

    public static void Init(BattlePassConfigObject configObject)
    {
        BattlePassModel.Init(configObject);
        StartGifts.Add("lamp-points-", [140, 500, 980, 2500, 6000], static points => ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ID_BATTLE_POINT, points, false)), atOnce: true);
    }

    public static int playerBattlePoint => ResourceBridge.GetResource(ID_BATTLE_POINT);
    /// <summary>Length of a season, and what hangs under each lamp.</summary>
    public static BattlePassConfigObject GetConfig() => BattlePassModel.config;
    /// <summary>Which lamps are claimed, and whether the gilded row is open.</summary>
    public static RewardTrack GetTrack() => BattlePassModel.Track;
    /// <summary>Index of the last lamp that is lit; -1 for none.</summary>
    public static int GetReachedIndex() => BattlePassLogic.ReachedIndex;
    /// <summary>Points on the way to the next lamp, for the button at home.</summary>
    public static BridgeBattlePassHomeUIInfo GetHomeUIInfo() => BattlePassLogic.GetHomeUIInfo();

    /// <summary>Ends a season that is over, then lights or clears the dot of the lamp road.</summary>
    public static void UpdateNotificationState()
    {
        FollowSeason();
        BattlePassLogic.UpdateNotificationState();
    }

    /// <summary>Pays every lit lamp that was not claimed; false when there is none. The caller shows the reward.</summary>
    public static bool Claim() => BattlePassController.Claim();
    /// <summary>Opens the gilded row for this season.</summary>
    public static void OpenPremium() => BattlePassController.UpdateIsPremium(true);

    /// <summary>End of the season in universal time.</summary>
    public static DateTime GetSeasonEnd() => BattlePassLogic.SeasonEnd;

    /// <summary>
    /// Ends a season that is over: lit lamps are paid and the next season begins. Call before anything that belongs to a season; home shows
    /// the reward if the caller does not.
    /// </summary>
    public static void FollowSeason() => BattlePassController.FollowSeason();

    /// <summary>True once after a new season has begun, for the message on the lamp road. A player's first season is no news.</summary>
    public static bool TakeNews() => BattlePassController.TakeNews();
}
