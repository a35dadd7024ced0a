namespace Wickward.Game;

/// <summary>Whether there is a run to go on with, and where it stands.</summary>
static class MapSaveGameModel
{
    const string KEY_IS_RUNNER_PROGRESSING = "map-save-game-is-runner-progressing", KEY_SAVE_GAME_LEVEL_STATE = "map-save-game-level-state",
        KEY_DIFFICULTY = "map-save-game-difficulty";

    public static bool m_isRunnerProgressing { get; private set; }
    public static SaveGameLevelState m_saveGameLevelState { get; private set; }
    /// <summary>This run was continued, and its first floor has only begun.</summary>
    public static bool m_isStartFromSaveGame { get; set; }

    public static void LoadSaveGameData()
    {
        m_isRunnerProgressing = Store.GetInt(KEY_IS_RUNNER_PROGRESSING) == 1;
        m_saveGameLevelState = Store.GetInt(KEY_SAVE_GAME_LEVEL_STATE) == (int)SaveGameLevelState.ShowLevelOption ? SaveGameLevelState.ShowLevelOption : SaveGameLevelState.LevelStart;
        m_isStartFromSaveGame = false;
    }

    /// <summary>Where the run that waits is under way, whatever was looked at or chosen since.</summary>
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
