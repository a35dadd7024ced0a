namespace Wickward.Game;

/// <summary>What the end-of-run panel shows, gathered during the run, and the count of the runs that have ended.</summary>
public static class PanelCompleteBridge
{
    public static int ID_CAMPAIGN_STAR => ResourceBridge.ID_CAMPAIGN_STAR;

    public static void Init() => PanelCompleteModel.Init();

    internal static void FinishRun(MapCompleteGameType type) => PanelCompleteLogic.FinishRun(type);
    internal static void CountRun() => PanelCompleteLogic.CountRun();

    /// <summary>Runs that have ended so far: many things open by this count.</summary>
    public static int GetShowPanelCompleteCount() => PanelCompleteModel.GetShowPanelCompleteCount();
    public static void UpdateShowPanelCompleteCount(int value) => PanelCompleteController.UpdateShowPanelCompleteCount(value);
    public static void UpdateWorldIndexStart(int worldIndex) => PanelCompleteController.UpdateWorldIndexStart(worldIndex);
    public static void UpdateWorldLevelCount(int worldLevelCount) => PanelCompleteController.UpdateWorldLevelCount(worldLevelCount);
    public static void CleanWorldLevelCount() => PanelCompleteController.CleanWorldLevelCount();
    public static void UpdateLevelIndexPlayerDied(int levelDied) => PanelCompleteController.UpdateLevelIndexPlayerDied(levelDied);
    public static void UpdateResourceLevelClaimProgresses(PanelCompleteResourceLevelSaveData floor) => PanelCompleteController.UpdateResourceLevelClaimProgresses(floor);
    public static void CleanResourceLevelClaimProgresses() => PanelCompleteController.CleanResourceLevelClaimProgresses();
    public static void UpdateMasteryExpInLevelProgress(int exp) => PanelCompleteController.UpdateMasteryExpInLevelProgress(exp);
    public static void CleanMasteryExpInLevelProgress() => PanelCompleteController.CleanMasteryExpInLevelProgress();

    /// <summary>The next run is told from its beginning.</summary>
    public static void CleanInfo()
    {
        CleanWorldLevelCount();
        CleanResourceLevelClaimProgresses();
        CleanMasteryExpInLevelProgress();
    }

    public static (string characterName, int classId, int weaponId) GetCharacterCompletePanelInfo() => SelectCharacterBridge.GetCharacterCompletePanelInfo();
    public static (string name, string skin) GetCharacterClassInfoOnCompletePanel(int classId) => (ClassBridge.GetClassName(classId), ClassBridge.GetSkinSkeletonName(classId));
    public static int GetClassMasteryMaxLevel() => ClassBridge.GetClassMasteryMaxLevel();
    public static int GetTotalMasteryExp(int classId) => ClassBridge.GetTotalMasteryExp(classId);
    public static int ConvertExpToLevel(int exp) => ClassBridge.ConvertExpToLevel(exp);
    public static int CalculateExpAtLevel(int level) => ClassBridge.CalculateExpAtLevel(level);
    public static int CalculateTotalExpAtLevel(int level) => ClassBridge.CalculateTotalExpAtLevel(level);
    public static void ApplyMasterExpInLevelProgressToTotalExp(int classId) => ClassBridge.ApplyMasterExpInLevelProgressToTotalExp(classId);
    public static IReadOnlyDictionary<int, EnemyWorldDeadSaveData> GetEnemyWorldDeadSaveDataDic() => EnemyBridge.GetEnemyWorldDeadSaveDataDic();
    public static SpriteFrame? GetEnemyCompletePanelSprite(int id, int extendId) => EnemyBridge.GetEnemyCompletePanelSprite(id, extendId);
    public static void ApplySlideData() => MapBridge.ApplySlideData();
}
