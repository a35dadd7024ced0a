namespace Wickward.Game;

/// <summary>The class that is played, and those that were won outside of runs.</summary>
public static class ClassStatsModel
{
    const string KEY_CURRENT = "KEY_CLASS_CURRENT", KEY_UNLOCKED = "KEY_UNLOCKED_CLASS_LIST", KEY_WATCH_ADS_COUNT = "KEY_CLASS_WATCH_ADS_COUNT";

    /// <summary>-1 until a class was played.</summary>
    static int m_currentCharacterClass = -1;
    static List<int> m_unlockedCharacterClassList = [];
    static Dictionary<int, int> m_characterClassWatchAdsCountDic = [];

    public static int currentClass => m_currentCharacterClass >= 0 ? m_currentCharacterClass : RemoteConfig.GetValue<int>("DEFAULT_CHAR");
    public static IReadOnlyList<int> unlockedClassList => m_unlockedCharacterClassList;
    public static IReadOnlyDictionary<int, int> characterClassWatchAdsCountDic => m_characterClassWatchAdsCountDic;

    public static void LoadData()
    {
        // A class that this version does not have could neither fight nor be drawn.
        m_currentCharacterClass = Store.GetInt(KEY_CURRENT, -1) is var stored && ClassBridge.GetClassStatInfo(stored) != null ? stored : -1;
        m_unlockedCharacterClassList = ModuleDataUtils.GetListWithConverter<int>(KEY_UNLOCKED);
        m_characterClassWatchAdsCountDic = ModuleDataUtils.GetDicWithConverter<int, int>(KEY_WATCH_ADS_COUNT);
    }

    public static void SaveData()
    {
        Store.SetInt(KEY_CURRENT, m_currentCharacterClass);
        ModuleDataUtils.SetListWithConverter(KEY_UNLOCKED, m_unlockedCharacterClassList);
        ModuleDataUtils.SetDicWithConverter(KEY_WATCH_ADS_COUNT, m_characterClassWatchAdsCountDic);
    }

    public static void UpdateCurrentClass(int characterClass)
    {
        m_currentCharacterClass = characterClass;
        ClassModel.SaveData();
    }

    public static void UnlockCharacterClass(int characterClass)
    {
        if (m_unlockedCharacterClassList.Contains(characterClass)) return;
        m_unlockedCharacterClassList.Add(characterClass);
        ClassModel.SaveData();
    }

    public static void UpdateCharacterClassWatchAdsCount(int characterClass, int count)
    {
        m_characterClassWatchAdsCountDic[characterClass] = m_characterClassWatchAdsCountDic.GetValueOrDefault(characterClass) + count;
        ClassModel.SaveData();
    }
}
