namespace Wickward.Game;

/// <summary>Changes what the summary after a run will show. Lists are added in their order.</summary>
public static class PanelCompleteController
{
    public static void UpdateShowPanelCompleteCount(int value) => PanelCompleteModel.UpdateShowPanelCompleteCount(value);
    public static void UpdateWorldIndexStart(int worldIndex) => PanelCompleteModel.UpdateWorldIndexStart(worldIndex);
    public static void UpdateWorldLevelCount(params ReadOnlySpan<int> worldLevelCount) => PanelCompleteModel.UpdateWorldLevelCount(worldLevelCount);
    public static void CleanWorldLevelCount() => PanelCompleteModel.CleanWorldLevelCount();
    public static void UpdateLevelIndexPlayerDied(int levelDied) => PanelCompleteModel.UpdateLevelIndexPlayerDied(levelDied);
    public static void UpdateResourceLevelClaimProgresses(params ReadOnlySpan<PanelCompleteResourceLevelSaveData> floors) => PanelCompleteModel.UpdateResourceLevelClaimProgresses(floors);
    public static void CleanResourceLevelClaimProgresses() => PanelCompleteModel.CleanResourceLevelClaimProgresses();
    public static void UpdateMasteryExpInLevelProgress(params ReadOnlySpan<int> exp) => PanelCompleteModel.UpdateMasteryExpInLevelProgress(exp);
    public static void CleanMasteryExpInLevelProgress() => PanelCompleteModel.CleanMasteryExpInLevelProgress();
}
