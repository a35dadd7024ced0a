namespace Wickward.Game;

/// <summary>Switches of the developers' console that others look at. None is saved.</summary>
public static class CheatBridge
{
    public static (bool active, string name) IsActiveLoadExactLevel() => CheatController.IsActiveLoadExactLevel();
    public static void UseCheatLoadExactLevelOnEditorWindow() => CheatController.UseCheatLoadExactLevelOnEditorWindow();
    public static void UpdateIsActiveLoadExactLevel(bool isActive) => CheatController.UpdateIsActiveLoadExactLevel(isActive);
    public static void UpdateLevelLayoutName(string name) => CheatController.UpdateLevelLayoutName(name);
    public static bool CanShowCheatSkipComplete() => CheatModel.m_canShowCheatSkipComplete;
    public static void UpdateCanShowCheatSkipComplete(bool canShow) => CheatController.UpdateCanShowCheatSkipComplete(canShow);
    public static bool CanShowCheatWorldInfo() => CheatModel.m_canShowCheatWorldInfo;
    public static void UpdateCanShowCheatWorldInfo(bool canShow) => CheatController.UpdateCanShowCheatWorldInfo(canShow);
}
