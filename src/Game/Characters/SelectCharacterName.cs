namespace Wickward.Game;

/// <summary>Parts of heroes' names: title, name, and an honour for names that were sent into runs before.</summary>
public sealed class SelectCharacterName
{
    public string sirPrefix = "", ladyPrefix = "";
    public List<string> sirNames = [], ladyNames = [], suffixes = [];
}
