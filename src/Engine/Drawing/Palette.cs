using System.Text.Json;

namespace Wickward.Engine;

/// <summary>The colours of the game by name, as the drawings use them.</summary>
public static class Palette
{
    static Dictionary<string, Color>? s_colors;

    /// <summary>A colour by name; white and a warning when the palette lacks it.</summary>
    public static Color Get(string name)
    {
        if (TryRead(name, out var color)) return color;
        Log.Once($"warning: no colour '{name}'{Spelling.Hint(name, s_colors!.Keys)}");
        return Color.White;
    }

    /// <summary>Reads a name of the palette, or "#rrggbb" and "#rrggbbaa" with or without the "#".</summary>
    public static bool TryRead(ReadOnlySpan<char> text, out Color color)
    {
        s_colors ??= Load();
        return s_colors.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out color) || Color.TryParse(text, out color);
    }

    /// <summary>All names, for messages about a wrong one.</summary>
    public static IReadOnlyCollection<string> Names => (s_colors ??= Load()).Keys;

    static Dictionary<string, Color> Load()
    {
        var colors = new Dictionary<string, Color>();
        var file = Assets.PathOf("palette.json");
        if (!File.Exists(file)) return colors;
        using var json = JsonDocument.Parse(File.ReadAllText(file), Json.Options);
        // A tone has several shades; the first one is the lit colour.
        foreach (var entry in json.RootElement.GetProperty("tones").EnumerateObject())
            if (Color.TryParse(entry.Value[0].GetString(), out var color)) colors[entry.Name] = color;
        foreach (var entry in json.RootElement.GetProperty("colours").EnumerateObject())
            if (Color.TryParse(entry.Value.GetString(), out var color)) colors[entry.Name] = color;
        // Colours that differ by season: "Ship/fog".
        foreach (var season in json.RootElement.GetProperty("seasons").EnumerateObject())
            foreach (var entry in season.Value.EnumerateObject())
                if (Color.TryParse(entry.Value.GetString(), out var color)) colors[$"{season.Name}/{entry.Name}"] = color;
        return colors;
    }
}
