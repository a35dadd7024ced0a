namespace Wickward.Game;

/// <summary>Tells whether a run can be continued, and where it stands.</summary>
static class MapSaveGameModel
{
    const string KEY_IS_RUNNER_PROGRESSING = "map-save-game-is-runner-progressing", KEY_SAVE_GAME_LEVEL_STATE = "map-save-game-level-state",
        KEY_DIFFICULTY = "map-save-game-difficulty";

    public static bool m_isRunnerProgressing { get; private set; }
    public static SaveGameLevelState m_saveGameLevelState { get; private set; }
    /// <summary>True on the first floor of a continued run, until everything is restored.</summary>
    public static bool m_isStartFromSaveGame { get; set; }

    public static void LoadSaveGameData()
    {
        m_isRunnerProgressing = Store.GetInt(KEY_IS_RUNNER_PROGRESSING) == 1;
        m_saveGameLevelState = Store.GetInt(KEY_SAVE_GAME_LEVEL_STATE) == (int)SaveGameLevelState.ShowLevelOption ? SaveGameLevelState.ShowLevelOption : SaveGameLevelState.LevelStart;
        m_isStartFromSaveGame = false;
    }

    /// <summary>World of the saved run, whatever was opened or chosen since.</summary>
    public static int World => Math.Clamp(PanelCompleteModel.GetWorldIndexStart(), 0, MapModel.config.GetMaxWorldStageIndex());
    public static int Difficulty => Math.Clamp(Store.GetInt(KEY_DIFFICULTY, MapModel.m_currentCompleteGameTime), 0, MapModel.config.difficultyInfos.Count - 1);

    public static void UpdateIsRunnerProgressing(bool isProgressing)
    {
        m_isRunnerProgressing = isProgressing;
        Store.SetInt(KEY_IS_RUNNER_PROGRESSING, isProgressing ? 1 : 0);
        if (isProgressing) Store.SetInt(KEY_DIFFICULTY, MapModel.m_currentCompleteGameTime);
        Store.Save();
    }

    public static void UpdateSaveGameLevelState(SaveGameLevelState state)
    {
        m_saveGameLevelState = state;
        Store.SetInt(KEY_SAVE_GAME_LEVEL_STATE, (int)state);
        Store.Save();
    }
}
