namespace Wickward.Game;

/// <summary>Sound, language and gift codes.</summary>
public static class SettingHomeBridge
{
    public static void Init(SettingHomeConfigObject config) => SettingHomeModel.Init(config);
    public static LanguageType GetCurrentLanguageType() => SettingHomeModel.GetCurrentLanguageType();
}
