namespace Wickward.Game;

/// <summary>The glass house: what the player has won in each difficulty grows there, for good.</summary>
public static class GrowthFundBridge
{
    public static void Init(GrowthFundConfigObject configObject) => GrowthFundModel.Init(configObject);

    /// <summary>Something was claimed since the panel was opened.</summary>
    public static bool HasCollectedRewardPerInstance { get; set; }

    public static GrowthFundConfigObject GetConfig() => GrowthFundModel.config;
    public static int GetCurrentModeId() => GrowthFundModel.CurrentModeId;
    public static void UpdateCurrentModeId(int modeId) => GrowthFundController.UpdateCurrentModeId(modeId);
    /// <summary>What is claimed there, and whether its gilded row is open.</summary>
    public static RewardTrack GetTrack(int modeId) => GrowthFundModel.GetTrack(modeId);
    /// <summary>The last milestone that is reached there; -1 for none.</summary>
    public static int GetReachedIndex(int modeId) => GrowthFundLogic.GetReachedIndex(modeId);
    public static void CheckingNotifyOnEveryMode() => GrowthFundLogic.CheckingNotifyOnEveryMode();

    /// <summary>Pays everything that is reached in the current difficulty; false when nothing is. The caller shows what was paid.</summary>
    public static bool Claim() => GrowthFundController.Claim();
    /// <summary>For the current difficulty, for good.</summary>
    public static void OpenPremium() => GrowthFundController.UpdateIsPremium(true);
}
