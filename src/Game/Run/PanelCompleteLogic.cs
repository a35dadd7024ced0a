namespace Wickward.Game;

/// <summary>
/// The star of a run that was won. It is promised in the store when the run ends and paid by the panel, or at the next start:
/// closing the window during the show costs nobody a star.
/// </summary>
public static class PanelCompleteLogic
{
    const string Due = "x-run-star-due";

    public static void PromiseStar(MapCompleteGameType type)
    {
        if (type != MapCompleteGameType.Win) return;
        Store.SetInt(Due, 1);
        Store.Save();
    }

    public static void PayStar()
    {
        if (Store.GetInt(Due) == 0) return;
        Store.Delete(Due);
        ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ResourceBridge.ID_CAMPAIGN_STAR, 1, false));
    }

    /// <summary>True after a won run: then its star is shown.</summary>
    public static bool CheckingClaimCampaignStarReward()
    {
        if (MapBridge.currentCompleteGameType != MapCompleteGameType.Win) return false;
        PayStar();
        return true;
    }
}
