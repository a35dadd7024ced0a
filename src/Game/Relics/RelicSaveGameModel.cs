namespace Wickward.Game;

/// <summary>The relics of a run that can be continued, and what each had counted.</summary>
static class RelicSaveGameModel
{
    const string KEY_LAST_SAVE_RELIC_LIST = "relic-last-save-relic-list", KEY_LAST_SAVE_RELIC_PROGRESSES = "relic-last-save-relic-progresses";

    static List<RelicData> m_lastSaveRelicList = [];
    static Dictionary<RelicData, int> m_lastSaveRelicProgresses = [];

    public static void LoadData()
    {
        m_lastSaveRelicList = ModuleDataUtils.GetListWithConverter<RelicData>(KEY_LAST_SAVE_RELIC_LIST);
        m_lastSaveRelicProgresses = ModuleDataUtils.GetDicWithConverter<RelicData, int>(KEY_LAST_SAVE_RELIC_PROGRESSES);
    }

    static void SaveData()
    {
        ModuleDataUtils.SetListWithConverter(KEY_LAST_SAVE_RELIC_LIST, m_lastSaveRelicList);
        ModuleDataUtils.SetDicWithConverter(KEY_LAST_SAVE_RELIC_PROGRESSES, m_lastSaveRelicProgresses);
        Store.Save();
    }

    public static List<RelicData> GetLastSaveRelicList() => [.. m_lastSaveRelicList];

    public static void UpdateLastSaveRelicList(List<RelicData> relics)
    {
        m_lastSaveRelicList = [.. relics];
        SaveData();
    }

    /// <summary>Saved number of a relic; -1 when it never counted.</summary>
    public static int GetLastSaveRelicProgress(RelicData relic) => m_lastSaveRelicProgresses.GetValueOrDefault(relic, -1);

    public static void UpdateLastSaveRelicProgress(RelicData relic, int progress)
    {
        m_lastSaveRelicProgresses[relic] = progress;
        SaveData();
    }

    public static void CLeanLastSaveRelicProgress()
    {
        m_lastSaveRelicProgresses.Clear();
        SaveData();
    }
}
