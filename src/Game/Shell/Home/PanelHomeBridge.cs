namespace Wickward.Game;

/// <summary>The home screen, and the panels that open by themselves after a run.</summary>
public static class PanelHomeBridge
{
    public static void Init() => PanelHomeModel.Init();

    /// <summary>Opens this panel the next time the player comes home. Several open one after the other.</summary>
    public static void AddUIShowWhenBackToHome(HomeUIPanelState uiState) => PanelHomeController.AddUIShowWhenBackToHome(uiState);
    /// <summary>Forgets the panels that wait for the player's return.</summary>
    public static void CleanAllUIShowWhenBackToHome() => PanelHomeController.CleanAllUIShowWhenBackToHome();

    /// <summary>Opens the shop with its special packs.</summary>
    public static void OpenShopPanel() => ShopBridge.OpenPanel(ShopPanelTabType.SpecialPack);
}
