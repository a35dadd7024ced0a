namespace Wickward.Game;

/// <summary>The home screen: it opens the panels and popups of its features, and knows which panel comes first after a run.</summary>
public static class PanelHomeBridge
{
    public static void Init() => PanelHomeModel.Init();

    public static void AddUIShowWhenBackToHome(HomeUIPanelState uiState) => PanelHomeController.AddUIShowWhenBackToHome(uiState);
    public static void CleanAllUIShowWhenBackToHome() => PanelHomeController.CleanAllUIShowWhenBackToHome();

    public static void OpenExactPanel(HomeUIPanelState uiState) => ModuleBridge.OpenExactPanel(uiState);
    public static void OpenHomePanel() => ModuleBridge.OpenHomePanel();
    public static void OpenSelectCharacterPanel() => ModuleBridge.OpenSelectCharacterPanel();
    public static void OpenClassMasteryPanel() => ModuleBridge.OpenClassMasteryPanel();
    public static void OpenResearchPanel() => ModuleBridge.OpenResearchPanel();
    public static void OpenBattlePassPanel() => ModuleBridge.OpenBattlePassPanel();
    public static void OpenGrowthFundPanel() => ModuleBridge.OpenGrowthFundPanel();
    public static void OpenUpgradePanel() => ModuleBridge.OpenUpgradePanel();
    public static void OpenEquipmentPanel() => ModuleBridge.OpenEquipmentPanel();
    public static void OpenLuckyWheelPanel() => ModuleBridge.OpenLuckyWheelPanel();
    public static void OpenQuestPanel() => ModuleBridge.OpenQuestPanel();
    public static void OpenMerchantPanel() => ModuleBridge.OpenMerchantPanel();
    public static void OpenShopPanel() => ModuleBridge.OpenShopPanel(ShopPanelTabType.SpecialPack);
    public static void OpenUpdatePopup() => ModuleBridge.OpenUpdatePopup();
    public static void OpenSettingHomePopup() => ModuleBridge.OpenSettingHomePopup();

    public static void RegisterPreOpenHomePanelEvent(Action<HomeUIPanelState> function) => ModuleBridge.RegisterPreOpenHomePanelEvent(function);
    public static void RegisterOpenHomePanelEvent(Action<HomeUIPanelState> function) => ModuleBridge.RegisterOpenHomePanelEvent(function);
    public static void RegisterPostOpenHomePanelEvent(Action<HomeUIPanelState> function) => ModuleBridge.RegisterPostOpenHomePanelEvent(function);
    public static void RegisterFinishPopupEvent(Action function) => ModuleBridge.RegisterFinishPopupEvent(function);
    public static void RegisterFinishClosingPopupEvent(Action<PopupType> function) => ModuleBridge.RegisterFinishClosingPopupEvent(function);
    public static void RegisterOpenPopupEvent(Action<PopupData> function) => ModuleBridge.RegisterOpenPopupEvent(function);

    public static void ShowInterstitial(string localtion, Action? doAction) => ModuleBridge.ShowInterstitial(localtion, doAction);
    public static void PlayMaskTransition(BridgeMaskTransitionInfo maskTransitionInfo) => ModuleBridge.PlayMaskTransition(maskTransitionInfo);
}
