namespace Wickward.Game;

/// <summary>State of the current run: its world, how many floors were won, and the kind of the present one.</summary>
public static class MapRunnerModel
{
    const string KEY_CURRENT_WORLD_INDEX = "map-runner-current-world-index", KEY_CURRENT_RUNNER_LEVEL_INDEX = "map-runner-current-runner-level-index",
        KEY_CURRENT_LEVEL_TYPE_OPTION = "map-runner-current-level-type-option", KEY_SNEAKED_PAST = "x-map-runner-sneaked-past";
    const int Nowhere = -1;

    public static int m_currentWorldIndex { get; private set; }
    public static int m_currentRunnerLevelIndex { get; private set; }
    public static int m_currentLevelTypeOption { get; private set; }
    /// <summary>Floor of this run that was skipped.</summary>
    static int s_sneakedPast = Nowhere;

    public static bool HasSneaked => s_sneakedPast != Nowhere;
    public static bool HasSneakedPast(int floor) => s_sneakedPast == floor;

    public static void LoadRunnerData()
    {
        m_currentWorldIndex = Math.Clamp(Store.GetInt(KEY_CURRENT_WORLD_INDEX), 0, Math.Max(MapModel.config.GetMaxWorldStageIndex(), 0));
        m_currentRunnerLevelIndex = Math.Max(Store.GetInt(KEY_CURRENT_RUNNER_LEVEL_INDEX), 0);
        m_currentLevelTypeOption = Store.GetInt(KEY_CURRENT_LEVEL_TYPE_OPTION);
        s_sneakedPast = Store.GetInt(KEY_SNEAKED_PAST, Nowhere);
    }

    public static void SaveRunnerData()
    {
        Store.SetInt(KEY_CURRENT_WORLD_INDEX, m_currentWorldIndex);
        Store.SetInt(KEY_CURRENT_RUNNER_LEVEL_INDEX, m_currentRunnerLevelIndex);
        Store.SetInt(KEY_CURRENT_LEVEL_TYPE_OPTION, m_currentLevelTypeOption);
        Store.SetInt(KEY_SNEAKED_PAST, s_sneakedPast);
    }

    public static void UpdateCurrentWorldIndex(int worldIndex)
    {
        m_currentWorldIndex = worldIndex;
        MapModel.SaveData();
    }

    public static void UpdateCurrentRunnerLevelIndex(int value)
    {
        m_currentRunnerLevelIndex = Math.Max(m_currentRunnerLevelIndex + value, 0);
        MapModel.SaveData();
    }

    public static void UpdateCurrentLevelTypeOption(int levelType)
    {
        m_currentLevelTypeOption = levelType;
        MapModel.SaveData();
    }

    public static void SneakPast(int floor)
    {
        s_sneakedPast = floor;
        MapModel.SaveData();
    }

    /// <summary>Sets world and kind for a floor that is opened directly, without saving.</summary>
    public static void Visit(int worldIndex, int levelType) => (m_currentWorldIndex, m_currentLevelTypeOption) = (worldIndex, levelType);

    public static void CleanRunner()
    {
        m_currentRunnerLevelIndex = m_currentLevelTypeOption = 0;
        s_sneakedPast = Nowhere;
        MapModel.SaveData();
    }
}
