namespace Wickward.Game;

/// <summary>What the settings offer.</summary>
public sealed class SettingHomeConfigObject : ConfigObject
{
    public List<SettingHomeLanguageInfo> languageInfos = [];

    public SettingHomeLanguageInfo? GetLanguage(LanguageType type) => languageInfos.Find(language => language.type == type);
    public string GetLanguageDefaultUIName(LanguageType type) => GetLanguage(type)?.defaultUIName ?? "";
}
