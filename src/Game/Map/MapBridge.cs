namespace Wickward.Game;

/// <summary>Worlds, floors and the way of a run: everything that others may ask of the map.</summary>
public static partial class MapBridge
{
    public const int LEVEL_TYPE_ID_SPECIAL = LevelType.EventRoom, LEVEL_TYPE_ID_SHOP = LevelType.Shop;

    /// <summary>The last difficulty with a name of its own; those above it are counted.</summary>
    const int Rogue = 4;
    const int LongestWorld = 30;

    public static void Init(MapConfigObject configObject)
    {
        MapVisit.Close();
        MapModel.Init(configObject);
        // Read now, so that a fault in them is told at the start.
        MapHomeModel.Load();
        _ = (MapHomeModel.config, configObject.eventRoomConfig, configObject.optionUIConfig, configObject.setLootConfig, configObject.rewardTypeConfig, configObject.objectChooseRewardConfig);
        SceneNames.AddPopup(PopupType.PrepareLevel, static () => MapHomeChoice.Hardest(1));
        SceneNames.AddPopup(PopupType.EventRoom, static () => MapEventRoomModel.config.texts[0], inRun: true);
        SceneNames.AddPopup(PopupType.EventRoomReward, static () => new MapEventRoomReceipt(MapEventRoomModel.config.texts.Find(static text => text.HasReward)!), inRun: true);
        StartGifts.Add("world-", [.. Enumerable.Range(0, configObject.mapWorldInfos.Count)], MapRunnerInitLogic.BeginIn);
        // So many worlds are won already, or runs are over: what they open is open.
        StartGifts.Add("won-", [.. Enumerable.Range(1, configObject.mapWorldInfos.Count - 1)], Win, atOnce: true);
        StartGifts.Add("runs-", [.. Enumerable.Range(0, 61)], static runs => PanelCompleteBridge.UpdateShowPanelCompleteCount(runs - PanelCompleteBridge.GetShowPanelCompleteCount()), atOnce: true);
        // One event in its room: "event/event_004@12,4".
        SceneNames.Add("event/", static name =>
        {
            var index = name["event/".Length..].Split('@')[0];
            MapEventRoomLogic.Begin(index);
            FloorVisit.Open(name.Replace($"event/{index}", MapEventRoomLogic.GetEventRoomLayoutName()));
        });
        StartGifts.Add("floor-", [.. Enumerable.Range(0, LongestWorld)], MapRunnerInitLogic.BeginOn);
    }

    static void Win(int worlds)
    {
        for (var world = 0; world < worlds; world++)
        {
            MapModel.UpdateCompleteGameProgressLevelHighest(0, world + 1, -1);
            MapModel.UnlockThisStageMode(1, world);
        }
        MapModel.UpdateCompleteGameProgressWorldHighest(0, worlds);
        MapRunnerModel.UpdateCurrentWorldIndex(worlds);
    }

    public static int worldIndex => MapRunnerModel.m_currentWorldIndex;
    /// <summary>The floor in its world, from 0.</summary>
    public static int worldLevelIndex => MapWorldModel.m_currentWorldLevelIndex;
    /// <summary>Whoever is choosing where to go has won his floor already, and stands before the next.</summary>
    public static int reachedLevelIndex => worldLevelIndex + (MapSaveGameModel.m_saveGameLevelState == SaveGameLevelState.ShowLevelOption ? 1 : 0);
    public static int levelCompletedInSession => MapWorldModel.m_levelCompletedInSession;
    public static MapCompleteGameType currentCompleteGameType => MapModel.m_currentCompleteGameType;
    public static void UpdateCurrentCompleteGameType(MapCompleteGameType type) => MapModel.UpdateCurrentCompleteGameType(type);

    public static void InitRunner()
    {
        MapVisit.Close();
        MapRunnerInitLogic.InitRunner();
        MapHomeModel.KeepDifficulty(worldIndex, GetCurrentCompleteGameTime());
    }

    /// <summary>False when nothing can be made of what was saved: then that run is over. Its floors are paid already.</summary>
    public static bool ContinueRunner()
    {
        MapVisit.Close();
        try
        {
            MapRunnerInitLogic.ContinueRunner();
            return true;
        }
        catch (Exception e)
        {
            Log.Error($"the saved run cannot be taken up again: {e}");
            RunEnd.GiveUp();
            return false;
        }
    }

    /// <summary>Whoever is still down there comes first: every way into a new run asks about him.</summary>
    public static void BeforeNewRun(Action prepare)
    {
        if (HasRunToContinue) MainController.OpenPopup(PopupType.ContinueSaveGame);
        else prepare();
    }

    public static string GetTargetLevelPath() => MapVisit.Floor != "" ? MapVisit.Floor : MapRunnerOnSessionLogic.GetTargetLevelPath();
    public static List<string> GetBackupLevelLayoutName() => MapRunnerOnSessionLogic.GetBackupLevelLayoutName();
    public static bool IsCurrentLevelBoss() => LevelType.IsBoss(MapRunnerModel.m_currentLevelTypeOption);
    public static bool IsCurrentLevelCombatPlus() => MapRunnerModel.m_currentLevelTypeOption == LevelType.CombatPlus;

    /// <summary>The floor is cleared, and from now on nothing hurts the hero any more. One that is visited by itself leads to its neighbour.</summary>
    public static void CheckingCompleteLevel()
    {
        GameController.UpdateIsPlayerOnComplete(true);
        if (LevelManager.instance != null) MapRunnerOnSessionLogic.CheckingCompleteLevel();
        else Tweens.After(0, static () => FloorVisit.OpenNext(MapVisit.Floor));
    }

    public static bool HasSneaked => MapRunnerModel.HasSneaked;
    public static bool CanSneakPast => MapRunnerOnSessionLogic.CanSneakPast;

    /// <summary>Leads on from a floor that is not won.</summary>
    public static void SneakPast()
    {
        MapRunnerModel.SneakPast(worldLevelIndex);
        CheckingCompleteLevel();
    }

    public static void Visit(string floor) => MapVisit.Open(floor);
    public static void CheatCompleteWorld() => MapRunnerOnSessionLogic.CompleteWorld();

    public static bool HasRunToContinue => MapSaveGameModel.m_isRunnerProgressing;
    public static bool IsStartFromSaveGame() => MapSaveGameModel.m_isStartFromSaveGame;
    public static void UpdateIsStartFromSaveGame(bool boolValue) => MapSaveGameModel.m_isStartFromSaveGame = boolValue;
    public static void UpdateIsRunnerProgressing(bool isProgressing) => MapSaveGameModel.UpdateIsRunnerProgressing(isProgressing);

    public static int GetCurrentCompleteGameTime() => MapModel.m_currentCompleteGameTime;
    public static int GetHighestCompleteGameTime() => MapModel.GetHighestCompleteGameTime();
    public static int GetHighestWorldIndexUnlockedInAllCompleteGameTime() => MapModel.GetHighestWorldIndexUnlockedInAllCompleteGameTime();
    public static MapDifficultyInfo? GetDifficultyInfo(int completeGameTime) => MapModel.config.GetDifficultyInfo(completeGameTime);
    public static MapCompleteGameProgressSaveData GetCompleteGameProgressData(int completeGameTime) => MapModel.GetCompleteGameProgress(completeGameTime);

    public static string GetModeName(int completeGameTime) =>
        completeGameTime <= Rogue ? Texts.Get($"mode-{Math.Max(completeGameTime, 0)}") : Texts.Get("mode-rogue-plus", completeGameTime - Rogue);

    /// <summary>Floors of a world, the boss with them.</summary>
    public static int GetWorldLevelUnlockBoss(int worldId) => MapModel.config.GetWorldInfo(worldId) is { } world &&
        world.chainTypeInfos.ConvertAll(MapModel.config.chainConfig.GetChain).Find(static chain => chain is { isBoss: true })?.rates is [var first, ..] ? (int)first.levelUnlock : -1;

    public static (int chapterIndex, int stageLocalIndex) GetWorldChapterStage(int worldId) => MapHomeModel.config.GetWorldChapterStage(worldId);

    public static int GetCurrentEnemyLevel() => MapEnemyStatsLogic.m_currentEnemyLevel;
    public static int GetMinEnemyLevelOnCurrentWorld() => MapEnemyStatsLogic.m_minEnemyLevelOnCurrentWorld;
    public static int GetMaxEnemyLevelOnCurrentWorld() => MapEnemyStatsLogic.m_maxEnemyLevelOnCurrentWorld;
    public static int GetBossLevel() => MapEnemyStatsLogic.m_maxEnemyLevelOnCurrentWorld + MapEnemyStatsLogic.BossLead;
    public static float GetEnemyTier2SpawnChance() => MapEnemyStatsLogic.GetEnemyTier2SpawnChance();
    public static int GetMaxEnemyTier2InRoom() => MapEnemyStatsLogic.GetMaxEnemyTier2InRoom();
    public static int GetCurrentWorldMaxCommanderCount() => MapEnemyStatsLogic.GetCurrentWorldMaxCommanderCount();
    public static int GetCommanderCountOnFirstWorld() => MapModel.config.worldBaseInfo.maxCommanderOnFirstWorld;
    public static int GetWorldCompleteCount() => worldIndex;
    public static float GetCommanderCombatPlusSpawnScaling() => MapModel.config.worldBaseInfo.scalingFactorCommanderSpawnRateCombatPlus;
    public static float GetCommanderCombatSpawnScaling() => MapModel.config.worldBaseInfo.scalingFactorCommanderSpawnRateCombat;
    /// <summary>What the world adds to attack and health of its enemies.</summary>
    public static (float attack, float hp) GetEnemyScaling() => MapEnemyStatsLogic.GetEnemyScaling();
    public static int GetTrapDamage(int baseDamage) => MapEnemyStatsLogic.GetTrapDamage(baseDamage);
    public static float GetGoldMapModifier() => MapResourceModifierModel.m_goldModifier;
    public static void ApplyGoldExpectGainProgressTempValue() => MapResourceModifierModel.ApplyGoldExpectGainProgressTempValue();

    public static string GetEventIndexLayoutName(string eventIndex) => MapEventRoomModel.config.GetEvenRoomLayoutName(eventIndex);
    public static void AppliedEventGenericModifierOnContinueSaveGame() => MapEventRoomLogic.AppliedEventGenericModifierOnContinueSaveGame();
    public static void ApplyNextEventIndex() => MapEventRoomModel.ApplyNextEventIndex();
    public static void ApplyStatRewardByEventIndex() => MapEventRoomModel.ApplyStatRewardByEventIndexTextIds();
    internal static Signal applySlideDataEvent = new();
    /// <summary>The player comes home from a run: the map shows what it has opened.</summary>
    public static void ApplySlideData() => applySlideDataEvent.Raise();
    public static void UpdateCheatEventIndexData(bool isActiveCheat, string eventIndex)
    {
        MapEventRoomModel.m_cheatEventIndex = isActiveCheat ? eventIndex : "";
        if (isActiveCheat) MapEventRoomLogic.CheckingInitEventRoom(LevelType.EventRoom);
    }

    /// <summary>What the home map shows of the last run, and the reward of a stage that was won for the first time.</summary>
    public static void UpdateCompleteData(MapCompleteGameType type, int stageIndexComplete, int difficultId) =>
        (MapHomeModel.m_completeGameType, MapHomeModel.m_stageIndexComplete, MapHomeModel.m_difficultId) = (type, stageIndexComplete, difficultId);

    /// <summary>The play button leads to the stage that comes next, and asks how hard it shall be where there is a choice.</summary>
    public static void OpenPrepareQuickStage()
    {
        MapHomeModel.m_lastStagePlayed = -1;
        if (MapHomeLogic.GetHighestDifficulty(MapHomeModel.m_currentQuickStage) == 0)
        {
            MapHomeLogic.Play(MapHomeModel.m_currentQuickStage, 0);
            return;
        }
        MainController.OpenPopup(PopupType.PrepareLevel, MapHomeChoice.Hardest(MapHomeModel.m_currentQuickStage));
    }

    /// <summary>Who goes without choosing where: only to a stage that is open to him.</summary>
    public static void ChooseOpenStage() => MapHomeLogic.ChooseOpenStage();

    public static void ClaimStageReward() => MapHomeLogic.ClaimStageReward();
}
