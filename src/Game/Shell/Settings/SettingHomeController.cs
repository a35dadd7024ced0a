namespace Wickward.Game;

/// <summary>Changes the settings.</summary>
static class SettingHomeController
{
    public static void UpdateGiftCodeUsed(string giftCode) => SettingHomeModel.UpdateGiftCodeUsed(giftCode);
    public static void UpdateCurrentLanguageType(LanguageType type) => SettingHomeModel.UpdateCurrentLanguageType(type);
}
