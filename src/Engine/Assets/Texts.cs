using System.Globalization;
using System.Text.Json;

namespace Wickward.Engine;

/// <summary>All texts that players read, one table per language; English stands in for what a language lacks.</summary>
public static class Texts
{
    const string English = "en";
    static readonly Dictionary<string, Dictionary<string, string>> s_tables = [];
    static string s_language = English;

    public static string Language
    {
        get => s_language;
        set
        {
            if (s_language == value) return;
            s_language = value;
            Changed.Raise();
        }
    }

    /// <summary>Raised when the language has changed: views get their texts anew.</summary>
    public static Signal Changed = new();

    /// <summary>Text by key.</summary>
    public static string Get(string key)
    {
        if (Table(s_language).TryGetValue(key, out var text) || Table(English).TryGetValue(key, out text)) return text;
        Log.ErrorOnce($"no text has the key '{key}'{Spelling.Hint(key, Table(English).Keys)}");
        return key;
    }

    /// <summary>The text that data means: a text itself, or "@" and the key of one.</summary>
    public static string Resolve(string text)
    {
        if (!text.StartsWith('@')) return text;
        // PERF: signs in the world call this in every frame, so the key is looked up without cutting a new string.
        return Table(s_language).GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text.AsSpan(1), out var found) ? found : Get(text[1..]);
    }

    /// <summary>English text by key, whatever the language is: for names that are saved.</summary>
    public static string InEnglish(string key) => Table(English).GetValueOrDefault(key, key);

    /// <summary>Text by key, with {0} and so on filled in.</summary>
    public static string Get(string key, params ReadOnlySpan<object?> values)
    {
        var text = Get(key);
        try { return string.Format(CultureInfo.InvariantCulture, text, values); }
        catch (FormatException)
        {
            Log.ErrorOnce($"text '{key}' asks for more than the {values.Length} values that it gets: {text}");
            return text;
        }
    }

    public static bool Has(string key) => Table(English).ContainsKey(key);
    public static IReadOnlyCollection<string> Keys => Table(English).Keys;

    static Dictionary<string, string> Table(string language)
    {
        if (s_tables.TryGetValue(language, out var table)) return table;
        var file = Assets.PathOf($"texts/{language}.json");
        if (File.Exists(file)) table = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file));
        else Log.ErrorOnce($"there are no texts in the language '{language}' ({file})");
        return s_tables[language] = table ?? [];
    }

    /// <summary>Reads the tables again: after a build, or with another content folder.</summary>
    internal static void Reset() => s_tables.Clear();
}
