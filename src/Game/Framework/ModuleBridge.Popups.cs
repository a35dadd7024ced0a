namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static void OpenPopup(PopupType popupType) => MainController.OpenPopup(new(popupType, true, false));
    public static void ClosePopup(PopupType popupType) => MainController.ClosePopup(new(popupType, true, false));
    public static void ClearAllPrevPopup() => MainController.ClearAllPrevPopup();
    public static void ShowNotice(string message, SpriteFrame? icon = null) => MainController.ShowNotice(message, icon);

    public static void OpenUpdatePopup() => MainController.OpenPopup(new(PopupType.Update, true, false));
    public static void CloseUpdatePopup() => MainController.ClosePopup(new(PopupType.Update, true, false));
    public static void OpenRelicSelectionPopup() => MainController.OpenPopup(new(PopupType.RelicSelection, true, false));
    public static void CloseRelicSelectionPopup()
    {
        MainController.ClosePopup(new(PopupType.RelicSelection, true, false));
        RelicBridge.ActivateRelicChooser(false);
    }
    public static void OpenWeaponSwitchPopup() => MainController.OpenPopup(new(PopupType.WeaponSwitch, true, false));
    public static void CloseWeaponSwitchPopup() => MainController.ClosePopup(new(PopupType.WeaponSwitch, true, false));
    public static void OpenSpellSwitchPopup() => MainController.OpenPopup(new(PopupType.SpellSwitch, true, false));
    public static void CloseSpellSwitchPopup() => MainController.ClosePopup(new(PopupType.SpellSwitch, true, false));
    public static void OpenTalentSwitchPopup() => MainController.OpenPopup(new(PopupType.TalentSwitch, true, false));
    public static void CloseTalentSwitchPopup() => MainController.ClosePopup(new(PopupType.TalentSwitch, true, false));
    public static void UpdateConfirmInfo(BridgePopupConfirmInfo info) =>
        PopupConfirmBridge.UpdateConfirmInfo(new(info.title, info.description, info.confirmButtonText, info.cancelButtonText, info.confirmAction, info.cancelAction));
    public static void OpenConfirmPopup() => MainController.OpenPopup(new(PopupType.Confirm, true, false));
    public static void CloseConfirmPopup() => MainController.ClosePopup(new(PopupType.Confirm, true, false));
    public static void OpenRelicFoundPopup() => MainController.OpenPopup(new(PopupType.RelicFound, true, false));
    public static void CloseRelicFoundPopup() => MainController.ClosePopup(new(PopupType.RelicFound, true, false));
    public static void OpenTraitIntroductionPopup() => MainController.OpenPopup(new(PopupType.TraitIntroduction, true, false));
    public static void CloseTraitIntroductionPopup() => MainController.ClosePopup(new(PopupType.TraitIntroduction, true, false));
    public static void OpenRevivePopup() => MainController.OpenPopup(new(PopupType.Revive, true, false));
    public static void CloseRevivePopup() => MainController.ClosePopup(new(PopupType.Revive, true, false));
    public static void OpenContinueSaveGamePopup() => MainController.OpenPopup(new(PopupType.ContinueSaveGame, true, false));
    public static void CloseContinueSaveGamePopup() => MainController.ClosePopup(new(PopupType.ContinueSaveGame, true, false));
    public static void OpenResearchUpgradePopup() => MainController.OpenPopup(new(PopupType.ResearchUpgrade, true, false));
    public static void CloseResearchUpgradePopup() => MainController.ClosePopup(new(PopupType.ResearchUpgrade, true, false));
    public static void OpenRewardPopup() => MainController.OpenPopup(new(PopupType.Reward, false, true));
    public static void CloseRewardPopup() => MainController.ClosePopup(new(PopupType.Reward, false, false));
    public static void OpenFreeRewardPopup() => MainController.OpenPopup(new(PopupType.FreeReward, false, false));
    public static void CloseFreeRewardPopup() => MainController.ClosePopup(new(PopupType.FreeReward, false, false));
    public static void OpenResourceListPopup() => MainController.OpenPopup(new(PopupType.ResourceList, false, false));
    public static void CloseResourceListPopup() => MainController.ClosePopup(new(PopupType.ResourceList, false, false));
    public static void OpenFeatureUnlockPopup() => MainController.OpenPopup(new(PopupType.FeatureUnlock, false, false));
    public static void CloseFeatureUnlockPopup() => MainController.ClosePopup(new(PopupType.FeatureUnlock, false, false));
    public static void OpenBoosterIngamePopup() => MainController.OpenPopup(new(PopupType.BoosterIngame, true, false));
    public static void CloseBoosterIngamePopup() => MainController.ClosePopup(new(PopupType.BoosterIngame, true, false));
    public static void OpenEventRoomPopup() => MainController.OpenPopup(new(PopupType.EventRoom, true, false));
    public static void CloseEventRoomPopup() => MainController.ClosePopup(new(PopupType.EventRoom, true, false));
    public static void OpenEventRoomRewardPopup() => MainController.OpenPopup(new(PopupType.EventRoomReward, true, true));
    public static void CloseEventRoomRewardPopup() => MainController.ClosePopup(new(PopupType.EventRoomReward, true, false));
    public static void OpenSettingHomePopup() => MainController.OpenPopup(new(PopupType.SettingHome, true, false));
    public static void CloseSettingHomePopup() => MainController.ClosePopup(new(PopupType.SettingHome, true, false));
    public static void OpenSettingLanguagePopup() => MainController.OpenPopup(new(PopupType.SettingLanguage, true, false));
    public static void CloseSettingLanguagePopup() => MainController.ClosePopup(new(PopupType.SettingLanguage, true, false));
    public static void OpenGiftCodePopup() => MainController.OpenPopup(new(PopupType.GiftCode, true, true));
    public static void CloseGiftCodePopup() => MainController.ClosePopup(new(PopupType.GiftCode, true, false));
    public static void OpenPrepareLevelPopup() => MainController.OpenPopup(new(PopupType.PrepareLevel, true, false));
    public static void ClosePrepareLevelPopup() => MainController.ClosePopup(new(PopupType.PrepareLevel, true, false));
    public static void OpenResearchUnlockPopup() => MainController.OpenPopup(new(PopupType.ResearchUnlock, false, false));
    public static void CloseResearchUnlockPopup() => MainController.ClosePopup(new(PopupType.ResearchUnlock, false, false));
    public static void OpenSummonResultPopup() => MainController.OpenPopup(new(PopupType.SummonResult, false, true));
    public static void CloseSummonResultPopup() => MainController.ClosePopup(new(PopupType.SummonResult, false, false));
    public static void OpenMergeEquipmentPopup() => MainController.OpenPopup(new(PopupType.MergeEquipment, true, false));
    public static void CloseMergeEquipmentPopup() => MainController.ClosePopup(new(PopupType.MergeEquipment, true, false));
    public static void OpenFirstPurchasePopup() => MainController.OpenPopup(new(PopupType.FirstPurchase, true, false));
    public static void CloseFirstPurchasePopup() => MainController.ClosePopup(new(PopupType.FirstPurchase, true, false));

    public static void OpenTraitBoosterPopup() => MainController.OpenPopup(new(PopupType.TraitBoosterIngame, true, false));
    public static void CloseTraitBoosterPopup(bool isPlayAnim) => MainController.ClosePopup(new(PopupType.TraitBoosterIngame, isPlayAnim, false));
    public static void OpenPremiumSkinPopup() => MainController.OpenPopup(new(PopupType.PremiumSkin, true, false));
    public static void ClosePremiumSkinPopup(bool isPlayAnim) => MainController.ClosePopup(new(PopupType.PremiumSkin, isPlayAnim, false));
    public static void CloseResourceInfoPopup() => MainController.ClosePopup(new(PopupType.ResourceInfo, false, false));
    public static void CloseEquipmentInfoPopup() => MainController.ClosePopup(new(PopupType.EquipmentInfo, false, false));
    public static void CloseEquipmentUpgradePopup() => MainController.ClosePopup(new(PopupType.EquipmentUpgrade, false, false));
    public static void CloseChestInfoPopup() => MainController.ClosePopup(new(PopupType.ChestInfo, false, false));

    public static void RegisterFinishPopupEvent(Action function) => MainController.finishPopupEvent += function;
    public static void UnregisterFinishPopupEvent(Action function) => MainController.finishPopupEvent -= function;
    public static void RegisterFinishClosingPopupEvent(Action<PopupType> function) => MainController.finishClosingPopupEvent += function;
    public static void UnregisterFinishClosingPopupEvent(Action<PopupType> function) => MainController.finishClosingPopupEvent -= function;
    public static void RegisterOpenPopupEvent(Action<PopupData> function) => MainController.openPopupEvent += function;
    public static void UnregisterOpenPopupEvent(Action<PopupData> function) => MainController.openPopupEvent -= function;
    public static void RegisterClosePopupEvent(Action<PopupData> function) => MainController.closePopupEvent += function;
    public static void UnregisterClosePopupEvent(Action<PopupData> function) => MainController.closePopupEvent -= function;
}
