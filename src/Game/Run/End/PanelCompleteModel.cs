namespace Wickward.Game;

/// <summary>The last run floor by floor, kept until the next one begins, and the number of all runs.</summary>
public static class PanelCompleteModel
{
    const string Key = "complete-panel-", Count = Key + "show-panel-complete-count", Start = Key + "world-index-start", Levels = Key + "world-level-counts",
        Died = Key + "level-index-player-died", Resources = Key + "resource-level-claim-progresses", Exp = Key + "exp-in-level-progress";

    static int m_showPanelCompleteCount, m_worldIndexStart, m_levelIndexPlayerDied;
    static List<int> m_worldLevelCounts = [], m_masteryExpInLevelProgress = [];
    static List<PanelCompleteResourceLevelSaveData> m_resourceLevelClaimProgresses = [];

    public static void Init() => LoadData();

    static void LoadData()
    {
        m_showPanelCompleteCount = Store.GetInt(Count);
        m_worldIndexStart = Store.GetInt(Start);
        m_levelIndexPlayerDied = Store.GetInt(Died);
        m_worldLevelCounts = ModuleDataUtils.GetListWithConverter<int>(Levels);
        m_resourceLevelClaimProgresses = ModuleDataUtils.GetListWithConverter<PanelCompleteResourceLevelSaveData>(Resources);
        m_masteryExpInLevelProgress = ModuleDataUtils.GetListWithConverter<int>(Exp);
    }

    public static void SaveData()
    {
        Store.SetInt(Count, m_showPanelCompleteCount);
        Store.SetInt(Start, m_worldIndexStart);
        ModuleDataUtils.SetListWithConverter(Levels, m_worldLevelCounts);
        Store.SetInt(Died, m_levelIndexPlayerDied);
        ModuleDataUtils.SetListWithConverter(Resources, m_resourceLevelClaimProgresses);
        ModuleDataUtils.SetListWithConverter(Exp, m_masteryExpInLevelProgress);
        Store.Save();
    }

    public static int GetShowPanelCompleteCount() => m_showPanelCompleteCount;
    /// <summary>True when a run was finished before. Reads the store, for features that start before this one.</summary>
    public static bool HasPlayed => Store.GetInt(Count) > 0;
    public static int GetWorldIndexStart() => m_worldIndexStart;
    public static List<int> GetWorldLevelCounts() => m_worldLevelCounts;
    /// <summary>Floor on which the hero died; -1 after a won run.</summary>
    public static int GetLevelIndexPlayerDied() => m_levelIndexPlayerDied;
    public static PanelCompleteResourceLevelSaveData GetResourceLevel(int index) => At(m_resourceLevelClaimProgresses, index);
    public static int GetMasteryExpInLevelProgress(int index) => At(m_masteryExpInLevelProgress, index);
    public static int GetSumGoldResourceLevel() => m_resourceLevelClaimProgresses.Sum(floor => floor.gold);
    public static int GetSumMasteryExpInLevel() => m_masteryExpInLevelProgress.Sum();

    public static void UpdateShowPanelCompleteCount(int value) => Save(m_showPanelCompleteCount += value);
    public static void UpdateWorldIndexStart(int worldIndex) => Save(m_worldIndexStart = worldIndex);
    public static void UpdateLevelIndexPlayerDied(int levelDied) => Save(m_levelIndexPlayerDied = levelDied);
    public static void UpdateWorldLevelCount(params ReadOnlySpan<int> worldLevelCount) => Add(m_worldLevelCounts, worldLevelCount);
    public static void UpdateResourceLevelClaimProgresses(params ReadOnlySpan<PanelCompleteResourceLevelSaveData> floors) => Add(m_resourceLevelClaimProgresses, floors);
    public static void UpdateMasteryExpInLevelProgress(params ReadOnlySpan<int> exp) => Add(m_masteryExpInLevelProgress, exp);
    public static void CleanWorldLevelCount() => Clean(m_worldLevelCounts);
    public static void CleanResourceLevelClaimProgresses() => Clean(m_resourceLevelClaimProgresses);
    public static void CleanMasteryExpInLevelProgress() => Clean(m_masteryExpInLevelProgress);

    static T At<T>(List<T> list, int index) where T : struct => index >= 0 && index < list.Count ? list[index] : default;

    static void Add<T>(List<T> list, ReadOnlySpan<T> values)
    {
        list.AddRange(values);
        SaveData();
    }

    static void Clean<T>(List<T> list)
    {
        list.Clear();
        SaveData();
    }

    static void Save(int _) => SaveData();
}
