namespace Wickward.Game;

/// <summary>What the end-of-run panel will show, gathered during the run.</summary>
public static partial class PanelCompleteBridge
{
    /// <summary>Runs that have ended so far: many things open by this count.</summary>
    public static int GetShowPanelCompleteCount() => Unbuilt.Note("data of the end of a run", 0);
    public static void UpdateShowPanelCompleteCount(int value) { }
    public static void UpdateWorldIndexStart(int worldIndex) { }
    public static void UpdateWorldLevelCount(int worldLevelCount) { }
    public static void UpdateLevelIndexPlayerDied(int levelDied) { }
    public static void UpdateResourceLevelClaimProgresses(int gold, int soul) { }
    public static void UpdateMasteryExpInLevelProgress(int exp) { }
    public static void CleanWorldLevelCount() { }
    public static void CleanResourceLevelClaimProgresses() { }
    public static void CleanMasteryExpInLevelProgress() { }
}
