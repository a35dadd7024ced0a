namespace Wickward.Game;

/// <summary>How a run begins, and how one that was broken off goes on.</summary>
static class MapRunnerInitLogic
{
    /// <summary>Later runs tell nothing new about how people begin.</summary>
    const int LastTrackedRun = 30;

    /// <summary>The world and the difficulty are chosen already.</summary>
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

    /// <summary>As if the floors before it were won.</summary>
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
        (string, object)[] stage = [("world_index", MapRunnerModel.m_currentWorldIndex), ("ngplus_index", MapModel.m_currentCompleteGameTime)];
        TrackingManager.Log($"RUN_START_{run}", [.. hero, .. stage]);
        TrackingManager.Log("RUN_START", [.. hero, ("run_index", run), .. stage]);
    }

    /// <summary>The floor where the run stood begins anew, with the hero as he was when he came through its door.</summary>
    public static void ContinueRunner()
    {
        // Somebody may have looked at other floors meanwhile.
        MapModel.LoadData();
        MapController.UpdateCurrentCompleteGameTime(MapSaveGameModel.Difficulty);
        MapRunnerModel.UpdateCurrentWorldIndex(MapSaveGameModel.World);
        if (MapWorldModel.IsEmpty) TakeOverOldRun();
        else MapWorldInitLogic.ContinueWorld();
        MapSaveGameModel.m_isStartFromSaveGame = true;
        MapOptionLogic.InitMilestoneItems();
        MapEnemyStatsLogic.CalculateEnemyLevel();
        CharacterStatsBridge.ClearAllGenericModifiers();
        SavedRun.RestoreStats();
        EarnedStats.Apply();
        SavedRun.RestoreHero();
    }

    /// <summary>Runs of the first days knew only the number of their floor.</summary>
    static void TakeOverOldRun()
    {
        var floor = MapWorldModel.m_currentWorldLevelIndex;
        Enter(MapRunnerModel.m_currentWorldIndex);
        MapWorldModel.SetCurrentWorldLevelIndex(Math.Min(floor, MapWorldModel.m_bossChain.Count - 2));
    }
}
