namespace Wickward.Game;

/// <summary>The home panel, and which panel opens first when the player comes back from a run.</summary>
public static partial class PanelHomeBridge
{
    public static void AddUIShowWhenBackToHome(HomeUIPanelState uiState) => Unbuilt.Note("home panel");
    public static void CleanAllUIShowWhenBackToHome() { }
}
