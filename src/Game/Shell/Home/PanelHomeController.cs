namespace Wickward.Game;

/// <summary>Changes what the home screen remembers.</summary>
static class PanelHomeController
{
    public static void AddUIShowWhenBackToHome(HomeUIPanelState uiState) => PanelHomeModel.AddUIShowWhenBackToHome(uiState);
    public static void CleanAllUIShowWhenBackToHome() => PanelHomeModel.CleanAllUIShowWhenBackToHome();
    public static HomeUIPanelState DequeueUIShowWhenBackToHome() => PanelHomeModel.DequeueUIShowWhenBackToHome();
    public static void DoneTutorialButtonPlay() => PanelHomeModel.DoneTutorialButtonPlay();
}
