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
        var (mode, track) = (GrowthFundModel.CurrentModeId, GrowthFundModel.GetTrack(GrowthFundModel.CurrentModeId));
        if (!track.Claim(GrowthFundModel.config.GetMilestoneInfo(mode) ?? [], GrowthFundLogic.GetReachedIndex(mode))) return false;
        GrowthFundBridge.HasCollectedRewardPerInstance = true;
        SaveAndCheck(track);
        return true;
    }

    public static void UpdateIsPremium(bool isPremium)
    {
        var track = GrowthFundModel.GetTrack(GrowthFundModel.CurrentModeId);
        track.isPremium = isPremium;
        SaveAndCheck(track);
    }

    static void SaveAndCheck(GrowthFundModeSaveData track)
    {
        GrowthFundModel.UpdateTrack(track);
        GrowthFundLogic.CheckingNotifyOnEveryMode();
    }
}
