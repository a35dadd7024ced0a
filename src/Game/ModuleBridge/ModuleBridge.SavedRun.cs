namespace Wickward.Game;

/// <summary>A run that can be broken off.</summary>
public static partial class ModuleBridge
{
    public static void RegisterSaveAllSaveGameDataEvent(Action function) => SavedRun.savingEvent += function;
    public static void SaveAllSaveGameData() => SavedRun.Save();
    public static void AppliedGenericModifierOnContinueSaveGame() => SavedRun.RestoreStats();
    public static void ApplySaveGameDataBeforeLoadGameScene() => SavedRun.RestoreHero();
    public static void CleanAllSaveGameData() => SavedRun.Forget();
}
