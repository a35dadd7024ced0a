namespace Wickward.Game;

/// <summary>Parts of names: one word before, one word, and what it earns when it goes again and again.</summary>
public sealed class SelectCharacterName
{
    public string sirPrefix = "", ladyPrefix = "";
    public List<string> sirNames = [], ladyNames = [], suffixes = [];
}
