namespace Wickward.Game;

/// <summary>A language that can be chosen.</summary>
public sealed class SettingHomeLanguageInfo
{
    public LanguageType type;
    /// <summary>Name of the table of texts: "en" for texts.en.json.</summary>
    public string texts = "en";
    /// <summary>Name of the language in the language itself.</summary>
    public string defaultUIName = "";
    /// <summary>Hides the language in the settings.</summary>
    public bool isDisable;
    /// <summary>Name in other languages, for players who cannot read the one that is set.</summary>
    public Dictionary<LanguageType, string> nameInAnotherLanguage = [];
}
