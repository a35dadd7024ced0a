namespace Wickward.Game;

/// <summary>Languages and web pages that the settings offer.</summary>
public sealed class SettingHomeConfigObject : ConfigObject
{
    public List<SettingHomeLanguageInfo> languageInfos = [];
    /// <summary>Https addresses of the page where players talk, and of the page where they rate the game; empty for none.</summary>
    public string communityPage = "", ratingPage = "";

    public string AddressOf(OutsidePage page) => page == OutsidePage.Community ? communityPage : ratingPage;

    public SettingHomeLanguageInfo? GetLanguage(LanguageType type) => languageInfos.Find(language => language.type == type);
    public string GetLanguageDefaultUIName(LanguageType type) => GetLanguage(type)?.defaultUIName ?? "";
}
