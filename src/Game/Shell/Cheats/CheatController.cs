namespace Wickward.Game;

/// <summary>Changes the switches of the developers' console.</summary>
static class CheatController
{
    /// <summary>Raised when the chosen floor is loaded.</summary>
    public static Signal useCheatLoadExactLevelEventOnEditorWindow = new();

    public static (bool active, string name) IsActiveLoadExactLevel() =>
        (CheatModel.m_isActiveLoadExactLevel, CheatModel.m_isActiveLoadExactLevel ? CheatModel.m_levelLayoutName : "");

    /// <summary>Ends the choice of a floor, which counts for one floor only.</summary>
    public static void UseCheatLoadExactLevelOnEditorWindow()
    {
        CheatModel.m_isActiveLoadExactLevel = false;
        useCheatLoadExactLevelEventOnEditorWindow.Raise();
    }

    public static void UpdateIsActiveLoadExactLevel(bool isActive) => CheatModel.m_isActiveLoadExactLevel = isActive;
    public static void UpdateLevelLayoutName(string name) => CheatModel.m_levelLayoutName = name;
    public static void UpdateCanShowCheatSkipComplete(bool canShow) => CheatModel.m_canShowCheatSkipComplete = canShow;
    public static void UpdateCanShowCheatWorldInfo(bool canShow) => CheatModel.m_canShowCheatWorldInfo = canShow;
}
