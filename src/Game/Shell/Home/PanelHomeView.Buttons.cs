namespace Wickward.Game;

/// <summary>What the buttons of the layout call; the click itself is the button's.</summary>
public sealed partial class PanelHomeView
{
    /// <summary>The play button.</summary>
    public void OpenSelectCharacterOnClick() => MapBridge.BeforeNewRun(MapBridge.OpenPrepareQuickStage);

    /// <summary>Somebody else than nobody special.</summary>
    public void OpenWhoGoesOnClick() => MapBridge.BeforeNewRun(static () => ModulePanelUtils.OpenPanelWithSlideMaskType(ModuleBridge.OpenSelectCharacterPanel));

    public void OpenLastRunOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(static () => ModuleBridge.OpenExactPanel(HomeUIPanelState.LastRun));

    public void OpenClassMasteryOnClick()
    {
        ModulePanelUtils.OpenPanelWithFullMaskType(ModuleBridge.OpenClassMasteryPanel);
        TrackingManager.Log("IMPRESSION_BTN_MASTERY_CLASS");
    }

    public void OpenUpgradePanelOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(ModuleBridge.OpenUpgradePanel);
    public void OpenEquipmentOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(ModuleBridge.OpenEquipmentPanel);
    public void OpenLuckyWheelOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(ModuleBridge.OpenLuckyWheelPanel);
    public void OpenShopOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(PanelHomeBridge.OpenShopPanel);
    public void OpenQuestOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(ModuleBridge.OpenQuestPanel);
    public void OpenMerchantOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(ModuleBridge.OpenMerchantPanel);

    // These take longer to build and lift the mask themselves.
    public void OpenResearchOnClick() => ModulePanelUtils.FullScreenPanelPartOpen(ModuleBridge.OpenResearchPanel);
    public void OpenBattlePassOnClick() => ModulePanelUtils.FullScreenPanelPartOpen(ModuleBridge.OpenBattlePassPanel);
    public void OpenGrowthFundOnClick() => ModulePanelUtils.FullScreenPanelPartOpen(ModuleBridge.OpenGrowthFundPanel);

    public void OpenFreeRewardOnClick() => ModuleBridge.OpenPopup(PopupType.FreeReward);
    public void OpenIdleTax() => ModuleBridge.OpenPopup(PopupType.IdleTax);
    public void OpenHomeSettingOnClick() => ModuleBridge.OpenSettingHomePopup();
    public void OpenResourceListOnClick()
    {
        TrackingManager.Log("IMPRESSION_COIN_BAR");
        ModuleBridge.OpenResourceListPopup();
    }

    public void OpenFirstPurchaseOnClick() => ModuleBridge.OpenPopup(PopupType.FirstPurchase);

    public void OpenPremiumSkinOnClick(int skinId) => ModuleBridge.OpenPremiumSkinPopup(skinId);
}
