namespace Wickward.Game;

/// <summary>Begins new runs and continues saved ones.</summary>
static class MapRunnerInitLogic
{
    /// <summary>Number of runs that are logged; later ones tell little about how people begin.</summary>
    const int LastTrackedRun = 30;

    /// <summary>Begins a run in the world and difficulty that were chosen before.</summary>
    public static void InitRunner()
    {
        MapRunnerModel.CleanRunner();
        MapResourceModifierModel.CleanGoldExpectGainProgress();
        MapEventRoomModel.CleanAllEventRoomData();
        RunEnd.Forget();
        MapSaveGameModel.UpdateIsRunnerProgressing(true);
        MapSaveGameModel.UpdateSaveGameLevelState(SaveGameLevelState.LevelStart);
        BeginIn(MapRunnerModel.m_currentWorldIndex);
        RunnerTracking();
    }

    public static void BeginIn(int world)
    {
        MapRunnerModel.UpdateCurrentWorldIndex(world);
        Enter(world);
        PanelCompleteBridge.UpdateWorldIndexStart(world);
        PanelCompleteBridge.CleanWorldLevelCount();
        PanelCompleteBridge.UpdateWorldLevelCount(MapWorldModel.m_bossChain.Count);
    }

    /// <summary>Begins the run on this floor, as if those before it were won.</summary>
    public static void BeginOn(int floor)
    {
        if (floor == 0) return;
        MapWorldModel.SetCurrentWorldLevelIndex(Math.Min(floor, MapWorldModel.GetBossLevelIndex()) - 1);
        MapRunnerModel.UpdateCurrentLevelTypeOption(Chance.Pick(MapOptionLogic.GetLevelOptions()));
        MapEventRoomLogic.CheckingInitEventRoom(MapRunnerModel.m_currentLevelTypeOption);
        MapWorldModel.SetCurrentWorldLevelIndex(MapWorldModel.m_currentWorldLevelIndex + 1);
        MapEnemyStatsLogic.CalculateEnemyLevel();
    }

    static void Enter(int world)
    {
        MapWorldInitLogic.InitWorld(world);
        MapRunnerModel.UpdateCurrentLevelTypeOption(MapWorldModel.GetBaseLevelTypeOnStartWorld());
        MapOptionLogic.InitMilestoneItems();
        MapEnemyStatsLogic.CalculateEnemyLevel();
    }

    static void RunnerTracking()
    {
        var run = PanelCompleteBridge.GetShowPanelCompleteCount();
        if (run > LastTrackedRun) return;
        var hero = SelectCharacterBridge.ReportCharacterSelected();
        (string, object)[] stage = [("world_index", $"{MapRunnerModel.m_currentWorldIndex}"), ("ngplus_index", $"{MapModel.m_currentCompleteGameTime}")];
        TrackingManager.Log($"RUN_START_{run}", [.. hero, .. stage]);
        TrackingManager.Log("RUN_START", [.. hero, ("run_index", $"{run}"), .. stage]);
    }

    /// <summary>Continues the saved run at the entrance of its floor, with the hero as he came there.</summary>
    public static void ContinueRunner()
    {
        // Other floors may have been opened directly since the save.
        MapModel.LoadData();
        MapController.UpdateCurrentCompleteGameTime(MapSaveGameModel.Difficulty);
        MapRunnerModel.UpdateCurrentWorldIndex(MapSaveGameModel.World);
        if (MapWorldModel.IsEmpty) TakeOverOldRun();
        else MapWorldInitLogic.ContinueWorld();
        MapSaveGameModel.m_isStartFromSaveGame = true;
        MapOptionLogic.InitMilestoneItems();
        MapEnemyStatsLogic.CalculateEnemyLevel();
        // The fitting room may have dressed the hero for his next run meanwhile.
        if (SelectCharacterBridge.GetCharacterSelectedClassId() is var classId && ClassBridge.GetClassStatInfo(classId) != null) ClassBridge.UpdateCurrentClass(classId);
        CharacterStatsBridge.ClearAllGenericModifiers();
        SavedRun.RestoreStats();
        EarnedStats.Apply();
        SavedRun.RestoreHero();
    }

    /// <summary>Saves of the first versions know only the number of the floor, so the world is drawn anew.</summary>
    static void TakeOverOldRun()
    {
        var floor = MapWorldModel.m_currentWorldLevelIndex;
        Enter(MapRunnerModel.m_currentWorldIndex);
        MapWorldModel.SetCurrentWorldLevelIndex(Math.Min(floor, MapWorldModel.m_bossChain.Count - 2));
    }
}
