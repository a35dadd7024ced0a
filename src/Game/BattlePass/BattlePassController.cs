namespace Wickward.Game;

/// <summary>Claims, the gilded row, and the turn of the season.</summary>
public static class BattlePassController
{
    public static bool Claim()
    {
        if (!BattlePassModel.Track.Claim(BattlePassModel.config.milestoneInfos, BattlePassLogic.ReachedIndex)) return false;
        BattlePassModel.SaveData();
        BattlePassLogic.UpdateNotificationState();
        return true;
    }

    public static void UpdateIsPremium(bool isPremium)
    {
        BattlePassModel.Track.isPremium = isPremium;
        BattlePassModel.SaveData();
        BattlePassLogic.UpdateNotificationState();
    }

    /// <summary>A lamp that was lit and not fetched still pays: its button said so. All points go with the season that they belong to.</summary>
    public static void FollowSeason()
    {
        if (Clock.UtcNow < BattlePassLogic.SeasonEnd) return;
        Claim();
        var hadPoints = BattlePassBridge.playerBattlePoint > 0;
        ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(BattlePassBridge.ID_BATTLE_POINT, -BattlePassBridge.playerBattlePoint, false));
        BattlePassModel.BeginSeason(isNews: hadPoints);
        BattlePassLogic.UpdateNotificationState();
    }

    public static bool TakeNews()
    {
        if (!BattlePassModel.IsNews) return false;
        BattlePassModel.IsNews = false;
        BattlePassModel.SaveData();
        BattlePassLogic.UpdateNotificationState();
        return true;
    }
}
