namespace Wickward.Game;

/// <summary>A run that was broken off goes on at the door of the floor it had reached.</summary>
public static partial class MapBridge
{
    const string KEY_IS_RUNNER_PROGRESSING = "map-save-game-is-runner-progressing", KEY_CURRENT_WORLD_LEVEL_INDEX = "map-world-current-world-level-index";

    public static bool HasRunToContinue => Store.GetInt(KEY_IS_RUNNER_PROGRESSING) == 1 && Store.GetInt(KEY_CURRENT_WORLD_LEVEL_INDEX) is > 0 and var floor && floor < s_floors.Length;

    public static void UpdateIsRunnerProgressing(bool isProgressing)
    {
        Store.SetInt(KEY_IS_RUNNER_PROGRESSING, isProgressing ? 1 : 0);
        Store.SetInt(KEY_CURRENT_WORLD_LEVEL_INDEX, isProgressing ? s_floor : 0);
        Store.Save();
    }

    /// <summary>The hero as he was when he came through that door.</summary>
    public static void ContinueRunner()
    {
        s_floor = Store.GetInt(KEY_CURRENT_WORLD_LEVEL_INDEX);
        m_isStartFromSaveGame = true;
        ModuleBridge.ClearAllGenericModifiers();
        ModuleBridge.AppliedGenericModifierOnContinueSaveGame();
        ModuleBridge.ApplyAllModifierProviderStats();
        ModuleBridge.ApplySaveGameDataBeforeLoadGameScene();
    }
}
