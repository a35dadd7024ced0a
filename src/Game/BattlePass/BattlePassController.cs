namespace Wickward.Game;

/// <summary>Claims lamps, opens the gilded row and turns the season.</summary>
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

    /// <summary>Ends a season that is over. Lit lamps that were not claimed are paid, and the remaining points are lost.</summary>
    public static void FollowSeason()
    {
        if (Clock.UtcNow < BattlePassLogic.SeasonEnd) return;
        RewardBridge.Explain("pass-season-paid", static () => Claim());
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
        return true;
    }
}
