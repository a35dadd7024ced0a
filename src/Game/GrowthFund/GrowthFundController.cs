namespace Wickward.Game;

/// <summary>Claims rewards and opens gilded rows, always in the difficulty shown.</summary>
public static class GrowthFundController
{
    public static Signal updateCurrentModeIdEvent = new();

    public static void UpdateCurrentModeId(int modeId)
    {
        GrowthFundModel.UpdateCurrentModeId(modeId);
        updateCurrentModeIdEvent.Raise();
    }

    public static bool Claim()
    {
        var mode = GrowthFundModel.CurrentModeId;
        if (!GrowthFundModel.GetTrack(mode).Claim(GrowthFundModel.config.GetMilestoneInfo(mode) ?? [], GrowthFundLogic.GetReachedIndex(mode))) return false;
        GrowthFundBridge.HasCollectedRewardPerInstance = true;
        SaveAndCheck();
        return true;
    }

    public static void UpdateIsPremium(bool isPremium)
    {
        GrowthFundModel.GetTrack(GrowthFundModel.CurrentModeId).isPremium = isPremium;
        SaveAndCheck();
    }

    static void SaveAndCheck()
    {
        GrowthFundModel.SaveData();
        GrowthFundLogic.CheckingNotifyOnEveryMode();
    }
}
