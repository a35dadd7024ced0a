namespace Wickward.Game;

/// <summary>The summary after a run: what it shows is gathered floor by floor here. Also counts the runs that have ended.</summary>
public static class PanelCompleteBridge
{
    public static int ID_CAMPAIGN_STAR => ResourceBridge.ID_CAMPAIGN_STAR;

    public static void Init() => PanelCompleteModel.Init();

    /// <summary>Pays the star of a won run and all mastery, and counts the run.</summary>
    internal static void FinishRun(MapCompleteGameType type) => PanelCompleteLogic.FinishRun(type);
    /// <summary>Counts a run that has ended, and pays its mastery.</summary>
    internal static void CountRun() => PanelCompleteLogic.CountRun();

    /// <summary>Number of runs that have ended so far. Many features unlock by this count.</summary>
    public static int GetShowPanelCompleteCount() => PanelCompleteModel.GetShowPanelCompleteCount();
    /// <summary>Adds to the number of runs that have ended.</summary>
    public static void UpdateShowPanelCompleteCount(int value) => PanelCompleteController.UpdateShowPanelCompleteCount(value);
    /// <summary>Notes the world in which the run began.</summary>
    public static void UpdateWorldIndexStart(int worldIndex) => PanelCompleteController.UpdateWorldIndexStart(worldIndex);
    /// <summary>Notes the number of floors in the world of the run.</summary>
    public static void UpdateWorldLevelCount(int worldLevelCount) => PanelCompleteController.UpdateWorldLevelCount(worldLevelCount);
    public static void CleanWorldLevelCount() => PanelCompleteController.CleanWorldLevelCount();
    /// <summary>Notes the floor on which the run ended; -1 when it was won.</summary>
    public static void UpdateLevelIndexPlayerDied(int levelDied) => PanelCompleteController.UpdateLevelIndexPlayerDied(levelDied);
    /// <summary>Adds the gold and souls of a floor to the summary.</summary>
    public static void UpdateResourceLevelClaimProgresses(PanelCompleteResourceLevelSaveData floor) => PanelCompleteController.UpdateResourceLevelClaimProgresses(floor);
    public static void CleanResourceLevelClaimProgresses() => PanelCompleteController.CleanResourceLevelClaimProgresses();
    /// <summary>Adds the mastery experience of a floor to the summary.</summary>
    public static void UpdateMasteryExpInLevelProgress(int exp) => PanelCompleteController.UpdateMasteryExpInLevelProgress(exp);
    public static void CleanMasteryExpInLevelProgress() => PanelCompleteController.CleanMasteryExpInLevelProgress();

    /// <summary>Clears the summary for the next run.</summary>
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
