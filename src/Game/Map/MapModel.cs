namespace Wickward.Game;

/// <summary>
/// Config of the map, progress in each difficulty, and which floors were played lately. Changes are saved at once. A difficulty has several
/// names in the code: completeGameTime, ngplus, mode, difficultId and difficulty are all its number.
/// </summary>
public static class MapModel
{
    const string KEY_CURRENT_COMPLETE_GAME_TYPE = "map-current-complete-game-type", KEY_CURRENT_COMPLETE_GAME_TIME = "map-current-complete-game-time",
        KEY_COMPLETE_GAME_PROGRESS = "map-complete-game-progresses", KEY_SET_LAYOUT_PROGRESS = "map-set-layout-progress";

    static Dictionary<int, MapCompleteGameProgressSaveData> m_completeGameProgressDic = [];
    static Dictionary<int, MapSetLayoutProgressSaveData> m_setLayoutProgressSaveDataDic = [];

    public static MapConfigObject config { get; private set; } = new();
    /// <summary>Result of the last run.</summary>
    public static MapCompleteGameType m_currentCompleteGameType { get; private set; }
    /// <summary>Difficulty of the current run.</summary>
    public static int m_currentCompleteGameTime { get; private set; }

    public static void Init(MapConfigObject configObject)
    {
        config = configObject;
        LoadData();
        // New players begin in the first world.
        if (m_completeGameProgressDic.Count == 0) SetLevelHighest(0, 0, 0);
    }

    public static void LoadData()
    {
        m_currentCompleteGameType = (MapCompleteGameType)Store.GetInt(KEY_CURRENT_COMPLETE_GAME_TYPE);
        m_currentCompleteGameTime = Math.Clamp(Store.GetInt(KEY_CURRENT_COMPLETE_GAME_TIME), 0, Math.Max(config.difficultyInfos.Count - 1, 0));
        m_completeGameProgressDic = ModuleDataUtils.GetDicWithConverter<int, MapCompleteGameProgressSaveData>(KEY_COMPLETE_GAME_PROGRESS);
        m_setLayoutProgressSaveDataDic = ModuleDataUtils.GetDicWithConverter<int, MapSetLayoutProgressSaveData>(KEY_SET_LAYOUT_PROGRESS);
        MapSaveGameModel.LoadSaveGameData();
        MapRunnerModel.LoadRunnerData();
        MapWorldModel.LoadWorldData();
        MapResourceModifierModel.LoadData();
        MapEventRoomModel.LoadData();
    }

    public static void SaveData()
    {
        Store.SetInt(KEY_CURRENT_COMPLETE_GAME_TYPE, (int)m_currentCompleteGameType);
        Store.SetInt(KEY_CURRENT_COMPLETE_GAME_TIME, m_currentCompleteGameTime);
        ModuleDataUtils.SetDicWithConverter(KEY_COMPLETE_GAME_PROGRESS, m_completeGameProgressDic);
        ModuleDataUtils.SetDicWithConverter(KEY_SET_LAYOUT_PROGRESS, m_setLayoutProgressSaveDataDic);
        MapRunnerModel.SaveRunnerData();
        Store.Save();
    }

    public static void UpdateCurrentCompleteGameType(MapCompleteGameType type)
    {
        m_currentCompleteGameType = type;
        SaveData();
    }

    public static void UpdateCurrentCompleteGameTime(int value)
    {
        m_currentCompleteGameTime = value;
        SaveData();
    }

    /// <summary>Progress in a difficulty; everything is locked in one that was not begun.</summary>
    public static MapCompleteGameProgressSaveData GetCompleteGameProgress(int completeGameTime) => m_completeGameProgressDic.GetValueOrDefault(completeGameTime) ?? new();

    static MapCompleteGameProgressSaveData Kept(int completeGameTime)
    {
        if (!m_completeGameProgressDic.TryGetValue(completeGameTime, out var progress)) m_completeGameProgressDic[completeGameTime] = progress = new();
        return progress;
    }

    /// <summary>Highest difficulty that is unlocked. The last world unlocks one more that does not exist.</summary>
    public static int GetHighestCompleteGameTime() => Math.Clamp(m_completeGameProgressDic.Keys.Max(), 0, Math.Max(config.difficultyInfos.Count - 1, 0));

    public static int GetHighestWorldIndexUnlockedInAllCompleteGameTime() =>
        Math.Clamp(m_completeGameProgressDic.Values.Max(static progress => progress.GetHighestWorldUnlocked()), 0, Math.Max(config.GetMaxWorldStageIndex(), 0));

    public static void UpdateCompleteGameProgressLevelHighest(int completeGameTime, int worldIndex, int levelHighest)
    {
        var known = GetCompleteGameProgress(completeGameTime);
        if (!known.IsWorldUnlocked(worldIndex) || known.GetWorldLevelHighest(worldIndex) < levelHighest) SetLevelHighest(completeGameTime, worldIndex, levelHighest);
    }

    static void SetLevelHighest(int completeGameTime, int worldIndex, int level)
    {
        Kept(completeGameTime).worldProgresses[worldIndex] = level;
        SaveData();
    }

    public static void UpdateCompleteGameProgressWorldHighest(int completeGameTime, int highestWorld)
    {
        var progress = Kept(completeGameTime);
        if (progress.highestWorld >= highestWorld) return;
        progress.highestWorld = highestWorld;
        SaveData();
    }

    public static void UnlockThisStageMode(int completeGameTime, int worldIndex)
    {
        if (Kept(completeGameTime).worldProgresses.TryAdd(worldIndex, -1)) SaveData();
    }

    public static void UpdateStageClaimFirstRewardProgress(int completeGameTime, int worldIndex, int increaseValue)
    {
        var claims = Kept(completeGameTime).stageClaimFirstRewardProgress;
        claims[worldIndex] = claims.GetValueOrDefault(worldIndex) + increaseValue;
        SaveData();
    }

    public static void CleanStageClaimFirstRewardProgress(int completeGameTime, int worldIndex)
    {
        Kept(completeGameTime).stageClaimFirstRewardProgress[worldIndex] = 0;
        SetLevelHighest(completeGameTime, worldIndex, completeGameTime == 0 && worldIndex == 0 ? 0 : -1);
    }

    public static List<int> GetSetLayoutIndexProgresses(int setLayoutId, int levelType) =>
        m_setLayoutProgressSaveDataDic.GetValueOrDefault(setLayoutId)?.progresses.GetValueOrDefault(levelType) ?? [];

    /// <summary>Remembers floors that were drawn, so that later runs and breaks lead to others.</summary>
    public static void SetSetLayoutIndexProgresses(int setLayoutId, int levelType, List<int> indexProgress)
    {
        if (!m_setLayoutProgressSaveDataDic.TryGetValue(setLayoutId, out var set)) m_setLayoutProgressSaveDataDic[setLayoutId] = set = new([]);
        set.progresses[levelType] = indexProgress;
        SaveData();
    }
}
