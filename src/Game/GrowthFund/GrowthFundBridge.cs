namespace Wickward.Game;

/// <summary>The glass house: a shelf for each difficulty with a reward for each stage won there, for good.</summary>
public static class GrowthFundBridge
{
    public static void Init(GrowthFundConfigObject configObject) => GrowthFundModel.Init(configObject);

    /// <summary>True once something was claimed since the panel was opened; leaving it then shows a sponsor.</summary>
    public static bool HasCollectedRewardPerInstance { get; set; }

    public static GrowthFundConfigObject GetConfig() => GrowthFundModel.config;
    /// <summary>The difficulty whose shelf is shown.</summary>
    public static int GetCurrentModeId() => GrowthFundModel.CurrentModeId;
    /// <summary>Shows the shelf of another difficulty, and remembers it.</summary>
    public static void UpdateCurrentModeId(int modeId) => GrowthFundController.UpdateCurrentModeId(modeId);
    /// <summary>Claimed rewards of this difficulty, and whether its gilded row is open.</summary>
    public static RewardTrack GetTrack(int modeId) => GrowthFundModel.GetTrack(modeId);
    /// <summary>Index of the last reward that is reached in this difficulty; -1 for none.</summary>
    public static int GetReachedIndex(int modeId) => GrowthFundLogic.GetReachedIndex(modeId);
    /// <summary>Lights or clears the dot of each difficulty.</summary>
    public static void CheckingNotifyOnEveryMode() => GrowthFundLogic.CheckingNotifyOnEveryMode();

    /// <summary>Pays everything that is reached in the difficulty shown; false when there is nothing. The caller shows the reward.</summary>
    public static bool Claim() => GrowthFundController.Claim();
    /// <summary>Opens the gilded row of the difficulty shown, for good.</summary>
    public static void OpenPremium() => GrowthFundController.UpdateIsPremium(true);
}
