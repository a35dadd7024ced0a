namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static int worldIndex => MapBridge.worldIndex;
    public static int worldLevelIndex => MapBridge.worldLevelIndex;
    public static int levelCompletedInSession => MapBridge.levelCompletedInSession;
    public static bool isStartFromSaveGame => MapBridge.IsStartFromSaveGame();
    public static int GetWorldIndex() => worldIndex;
    public static int GetLevelIndex() => worldLevelIndex;
    public static int GetLevelCompletedInSession() => levelCompletedInSession;
    public static string GetTargetLevelPath() => MapBridge.GetTargetLevelPath();
    public static List<string> GetBackupLevelLayoutName() => MapBridge.GetBackupLevelLayoutName();
    public static void InitRunner() => MapBridge.InitRunner();
    public static void CompleteLevel() => MapBridge.CheckingCompleteLevel();
    public static int GetCurrentCompleteGameTime() => MapBridge.GetCurrentCompleteGameTime();
    public static bool IsCurrentLevelBoss() => MapBridge.IsCurrentLevelBoss();
    public static bool IsCurrentLevelCombatPlus() => MapBridge.IsCurrentLevelCombatPlus();
    public static int GetCurrentEnemyLevel() => MapBridge.GetCurrentEnemyLevel();
    public static int GetTrapDamage(int baseDamage) => MapBridge.GetTrapDamage(baseDamage);
    public static float GetGoldMapModifier() => MapBridge.GetGoldMapModifier();
    public static void GainExpFromKillMonster() => ClassBridge.GainExpFromKillMonster(GetCurrentEnemyLevel());
    public static void UpdateEnemyWorldDeadLevelData(BridgeEnemyWorldDeadDeadData deadData) => EnemyBridge.UpdateEnemyWorldDeadLevelData(deadData, worldLevelIndex);

    public static BridgeMapCompleteGameProgressData GetCompleteGameProgressData(int completeGameTime) => MapBridge.GetCompleteGameProgressData(completeGameTime);
    /// <summary>The world is open in the next tier: that is how finishing it shows.</summary>
    public static bool IsThisModeStageCompleted(int difficultIndex, int stageIndex) =>
        GetCompleteGameProgressData(difficultIndex + 1).worldProgresses.ContainsKey(stageIndex);
}
