namespace Wickward.Game;

/// <summary>One language that can be chosen.</summary>
public sealed class SettingHomeLanguageInfo
{
    public LanguageType type;
    /// <summary>Its table of texts: "en" for texts.en.json.</summary>
    public string texts = "en";
    /// <summary>As its speakers write it.</summary>
    public string defaultUIName = "";
    /// <summary>Not offered.</summary>
    public bool isDisable;
    /// <summary>For those who are lost in a language that they cannot read.</summary>
    public Dictionary<LanguageType, string> nameInAnotherLanguage = [];
}
