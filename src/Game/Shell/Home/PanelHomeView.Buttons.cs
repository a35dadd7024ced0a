namespace Wickward.Game;

/// <summary>What the buttons of the layout call; the click itself is the button's.</summary>
public sealed partial class PanelHomeView
{
    /// <summary>The play button.</summary>
    public void OpenSelectCharacterOnClick() => ModuleBridge.PlayGame();

    public void OpenClassMasteryOnClick()
    {
        ModulePanelUtils.OpenPanelWithFullMaskType(PanelHomeBridge.OpenClassMasteryPanel);
        TrackingManager.Log("IMPRESSION_BTN_MASTERY_CLASS");
    }

    public void OpenUpgradePanelOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(PanelHomeBridge.OpenUpgradePanel);
    public void OpenLuckyWheelOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(PanelHomeBridge.OpenLuckyWheelPanel);
    public void OpenShopOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(PanelHomeBridge.OpenShopPanel);
    public void OpenQuestOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(PanelHomeBridge.OpenQuestPanel);
    public void OpenMerchantOnClick() => ModulePanelUtils.OpenPanelWithFullMaskType(PanelHomeBridge.OpenMerchantPanel);

    // These take longer to build and lift the mask themselves.
    public void OpenResearchOnClick() => ModulePanelUtils.FullScreenPanelPartOpen(PanelHomeBridge.OpenResearchPanel);
    public void OpenBattlePassOnClick() => ModulePanelUtils.FullScreenPanelPartOpen(PanelHomeBridge.OpenBattlePassPanel);
    public void OpenGrowthFundOnClick() => ModulePanelUtils.FullScreenPanelPartOpen(PanelHomeBridge.OpenGrowthFundPanel);
    public void OpenEquipmentOnClick() => ModulePanelUtils.FullScreenPanelPartOpen(PanelHomeBridge.OpenEquipmentPanel);

    public void OpenFreeRewardOnClick() => ModuleBridge.OpenPopup(PopupType.FreeReward);
    public void OpenIdleTax() => ModuleBridge.OpenPopup(PopupType.IdleTax);
    public void OpenHomeSettingOnClick() => PanelHomeBridge.OpenSettingHomePopup();
    public void OpenResourceListOnClick() => ModuleBridge.OpenResourceListPopup();
    public void OpenFirstPurchaseOnClick() => ModuleBridge.OpenPopup(PopupType.FirstPurchase);

    public void OpenPremiumSkinOnClick(int skinId)
    {
        WeaponBridge.UpdateSelectedPremiumSkinId(skinId);
        ModuleBridge.OpenPopup(PopupType.PremiumSkin);
    }
}
