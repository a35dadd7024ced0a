namespace Wickward.Game;

/// <summary>Worlds, floors and the way of a run. Until worlds are generated, the floors that exist follow one another.</summary>
public static partial class MapBridge
{
    static readonly string[] s_floors = ["level-w1-tut-0", "level-w1-combat-0", "level-w1-combat-1", "level-w1-combat-2"];
    static int s_floor;
    static bool m_isStartFromSaveGame;

    public static int worldIndex => 0;
    public static int worldLevelIndex => s_floor;
    public static int levelCompletedInSession => s_floor;
    public static MapCompleteGameType currentCompleteGameType { get; private set; } = MapCompleteGameType.Exit;

    public static int GetCurrentCompleteGameTime() => 0;
    public static int GetHighestCompleteGameTime() => 0;
    public static int GetHighestWorldIndexUnlockedInAllCompleteGameTime() => 0;
    public static int GetCurrentEnemyLevel() => 1;
    public static int GetMinEnemyLevelOnCurrentWorld() => 1;
    public static int GetMaxEnemyLevelOnCurrentWorld() => 1;
    public static float GetEnemyTier2SpawnChance() => 0;
    public static int GetMaxEnemyTier2InRoom() => 1;
    public static int GetCommanderCountOnFirstWorld() => 0;
    public static int GetCurrentWorldMaxCommanderCount() => 0;
    public static int GetWorldCompleteCount() => 0;
    public static float GetCommanderCombatPlusSpawnScaling() => 1;
    public static float GetCommanderCombatSpawnScaling() => 1;
    /// <summary>What the world adds to attack and health of its enemies.</summary>
    public static (float attack, float hp) GetEnemyScaling() => (1, 1);
    public static float GetGoldMapModifier() => 0;
    /// <summary>Traps hurt more on deeper floors; below level 3 a little less than their plain number.</summary>
    public static int GetTrapDamage(int baseDamage) => (int)MathF.Floor((0.025f * (GetCurrentEnemyLevel() - 2.5f) + 1) * baseDamage);
    public static bool IsCurrentLevelBoss() => GetTargetLevelPath().Contains("-boss-");
    public static bool IsCurrentLevelCombatPlus() => GetTargetLevelPath().Contains("-plus-");
    public static bool IsStartFromSaveGame() => m_isStartFromSaveGame;
    public static void UpdateIsStartFromSaveGame(bool boolValue) => m_isStartFromSaveGame = boolValue;
    public static void UpdateCurrentCompleteGameType(MapCompleteGameType type) => currentCompleteGameType = type;

    public static string GetTargetLevelPath() => s_floors[Math.Min(s_floor, s_floors.Length - 1)];
    public static List<string> GetBackupLevelLayoutName() => [.. s_floors];
    public static string GetEventIndexLayoutName(string eventIndex) => Unbuilt.Note("event rooms", "");

    /// <summary>A floor that is visited by itself is as hard as on the way of a run.</summary>
    public static void Visit(string floor) => s_floor = Math.Max(Array.IndexOf(s_floors, floor), 0);

    public static void InitRunner()
    {
        Unbuilt.Note("world generation");
        s_floor = 0;
        ModuleBridge.CleanModuleDataOnInitRunner();
    }

    /// <summary>The floor is cleared: on to the next one, or home after the last.</summary>
    public static void CheckingCompleteLevel()
    {
        if (LevelManager.instance == null)
        {
            // Visited by itself: the next one is visited, too.
            Tweens.After(0, static () => FloorVisit.Open(s_floors[(s_floor + 1) % s_floors.Length]));
            return;
        }
        ModuleBridge.ApplyAllLevelData();
        ModuleBridge.SaveAllSaveGameData();
        TrackingManager.Log("FLOOR_COMPLETE", ("level_name", GetTargetLevelPath()));
        if (s_floor + 1 < s_floors.Length)
        {
            s_floor++;
            UpdateIsRunnerProgressing(true);
            ModuleBridge.PlayGameWithMaskWaitingFromGame(null);
        }
        else ModuleBridge.ShowCompleteRunner(new(MapCompleteGameType.Win));
    }

    public static BridgeMapCompleteGameProgressData GetCompleteGameProgressData(int completeGameTime) => new(0, completeGameTime == 0 ? new() { [0] = (0, false) } : []);
    public static int GetWorldLevelUnlockBoss(int worldId) => 3;
    public static (int chapterIndex, int stageLocalIndex) GetWorldChapterStage(int worldId) => (0, worldId);
    public static void AppliedEventGenericModifierOnContinueSaveGame() { }
    public static void ApplyGoldExpectGainProgressTempValue() { }
    public static void ApplyNextEventIndex() { }
    public static void ApplyStatRewardByEventIndex() { }
    public static void ApplySlideData() { }
    public static void UpdateCheatEventIndexData(bool isActiveCheat, string eventIndex) { }
    public static void CheatCompleteWorld() => Unbuilt.Note("worlds");
    /// <summary>What the home map shows of the last run, and the reward of a stage that was won for the first time.</summary>
    public static void UpdateCompleteData(MapCompleteGameType type, int stageIndexComplete, int difficultId) { }
    public static void ClaimStageReward() => Unbuilt.Note("stage rewards");
}
