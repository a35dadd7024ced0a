namespace Wickward.Game;

/// <summary>The lamp road: points of the notice board light one lamp after the other, until the season ends.</summary>
public static class BattlePassBridge
{
    public const int ID_BATTLE_POINT = ResourceBridge.ID_BATTLE_POINT;

    public static void Init(BattlePassConfigObject configObject)
    {
        BattlePassModel.Init(configObject);
        StartGifts.Add("lamp-points-", [140, 500, 980, 2500, 6000], static points => ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ID_BATTLE_POINT, points, false)), atOnce: true);
    }

    public static int playerBattlePoint => ResourceBridge.GetResource(ID_BATTLE_POINT);
    public static BattlePassConfigObject GetConfig() => BattlePassModel.config;
    /// <summary>What is claimed, and whether the gilded row is open.</summary>
    public static RewardTrack GetTrack() => BattlePassModel.Track;
    /// <summary>The last lamp that is lit; -1 for none.</summary>
    public static int GetReachedIndex() => BattlePassLogic.ReachedIndex;
    public static BridgeBattlePassHomeUIInfo GetHomeUIInfo() => BattlePassLogic.GetHomeUIInfo();

    public static void UpdateNotificationState()
    {
        FollowSeason();
        BattlePassLogic.UpdateNotificationState();
    }

    /// <summary>Pays everything that is reached; false when nothing is. The caller shows what was paid.</summary>
    public static bool Claim() => BattlePassController.Claim();
    /// <summary>For this season.</summary>
    public static void OpenPremium() => BattlePassController.UpdateIsPremium(true);

    /// <summary>Universal time.</summary>
    public static DateTime GetSeasonEnd() => BattlePassLogic.SeasonEnd;

    /// <summary>
    /// Before anything that belongs to a season: when the last one is over, its lit lamps pay and the next one begins. The caller shows
    /// what was paid, or home does.
    /// </summary>
    public static void FollowSeason() => BattlePassController.FollowSeason();

    /// <summary>True once when a season has begun since somebody last stood on the road; the first one is no news.</summary>
    public static bool TakeNews() => BattlePassController.TakeNews();
}
