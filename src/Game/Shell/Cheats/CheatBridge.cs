namespace Wickward.Game;

/// <summary>Switches of the developers' console that other features ask for. None is saved.</summary>
public static class CheatBridge
{
    /// <summary>Whether the next floor is a chosen one, and its name.</summary>
    public static (bool active, string name) IsActiveLoadExactLevel() => CheatController.IsActiveLoadExactLevel();
    /// <summary>Switches the chosen floor off, once it is loaded.</summary>
    public static void UseCheatLoadExactLevelOnEditorWindow() => CheatController.UseCheatLoadExactLevelOnEditorWindow();
    public static void UpdateIsActiveLoadExactLevel(bool isActive) => CheatController.UpdateIsActiveLoadExactLevel(isActive);
    public static void UpdateLevelLayoutName(string name) => CheatController.UpdateLevelLayoutName(name);
    /// <summary>True while the button that ends a floor is shown.</summary>
    public static bool CanShowCheatSkipComplete() => CheatModel.m_canShowCheatSkipComplete;
    public static void UpdateCanShowCheatSkipComplete(bool canShow) => CheatController.UpdateCanShowCheatSkipComplete(canShow);
    /// <summary>True while the name of the floor is shown.</summary>
    public static bool CanShowCheatWorldInfo() => CheatModel.m_canShowCheatWorldInfo;
    public static void UpdateCanShowCheatWorldInfo(bool canShow) => CheatController.UpdateCanShowCheatWorldInfo(canShow);
}
