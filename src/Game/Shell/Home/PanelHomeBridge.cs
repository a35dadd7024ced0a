namespace Wickward.Game;

/// <summary>The home screen: it opens the panels and popups of its features, and knows which panel comes first after a run.</summary>
public static class PanelHomeBridge
{
    public static void Init() => PanelHomeModel.Init();

    public static void AddUIShowWhenBackToHome(HomeUIPanelState uiState) => PanelHomeController.AddUIShowWhenBackToHome(uiState);
    public static void CleanAllUIShowWhenBackToHome() => PanelHomeController.CleanAllUIShowWhenBackToHome();

    public static void OpenShopPanel() => ShopBridge.OpenPanel(ShopPanelTabType.SpecialPack);
}
