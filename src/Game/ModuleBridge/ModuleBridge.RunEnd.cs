namespace Wickward.Game;

/// <summary>The end of floors and of runs.</summary>
public static partial class ModuleBridge
{
    public static void ShowCompleteRunner(BridgeMapCompleteRunnerParamInfo info) => RunEnd.GoHome(info);
    public static void ApplyAllLevelData() => RunEnd.KeepEarnings();
    public static void CleanModuleDataOnInitRunner() => RunEnd.Forget();
    public static void CleanModuleDataOnCompleteWorld() => EquipmentBridge.CleanAdsSlotRarity();

    public static void CleanPanelCompleteInfo() => PanelCompleteBridge.CleanInfo();
    public static int GetShowPanelCompleteCount() => PanelCompleteBridge.GetShowPanelCompleteCount();
    public static void UpdateShowPanelCompleteCount(int value) => PanelCompleteBridge.UpdateShowPanelCompleteCount(value);
    public static void UpdateWorldIndexStart(int worldIndex) => PanelCompleteBridge.UpdateWorldIndexStart(worldIndex);
    public static void UpdateWorldLevelCount(int worldLevelCount) => PanelCompleteBridge.UpdateWorldLevelCount(worldLevelCount);
    public static void UpdateLevelIndexPlayerDied(int levelDied) => PanelCompleteBridge.UpdateLevelIndexPlayerDied(levelDied);
    public static void UpdateMasteryExpInLevelProgressOnCompletePanel(int exp) => PanelCompleteBridge.UpdateMasteryExpInLevelProgress(exp);
    public static void UpdateResourceLevelClaimProgresses(BridgePanelCompleteResourceLevelData resourceLevelClaim) =>
        PanelCompleteBridge.UpdateResourceLevelClaimProgresses(new(resourceLevelClaim.gold, resourceLevelClaim.soul));
}
