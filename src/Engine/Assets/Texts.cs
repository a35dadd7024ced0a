namespace Wickward.Engine;

/// <summary>All texts that players read, one table per language; English stands in for what a language lacks.</summary>
public static class Texts
{
    public static string Language { get; set; } = "en";
    /// <summary>Language changed: views ask again.</summary>
    public static event Action? Changed;
    /// <summary>Text by key, with {0} filled in.</summary>
    public static string Get(string key) => throw new NotImplementedException();
    public static string Get(string key, params ReadOnlySpan<object?> values) => throw new NotImplementedException();
    public static bool Has(string key) => throw new NotImplementedException();
}
