namespace Wickward.Game;

/// <summary>What the settings offer.</summary>
public sealed class SettingHomeConfigObject : ConfigObject
{
    public List<SettingHomeLanguageInfo> languageInfos = [];
    /// <summary>Where players talk to each other and where they say what they think; https addresses, or nothing.</summary>
    public string communityPage = "", ratingPage = "";

    public string AddressOf(OutsidePage page) => page == OutsidePage.Community ? communityPage : ratingPage;

    public SettingHomeLanguageInfo? GetLanguage(LanguageType type) => languageInfos.Find(language => language.type == type);
    public string GetLanguageDefaultUIName(LanguageType type) => GetLanguage(type)?.defaultUIName ?? "";
}
