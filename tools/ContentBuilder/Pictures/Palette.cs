using System.Globalization;
using System.Text.Json;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>All colours by name: a colour, or a tone of top, bottom and rim. Seasons give some names other values.</summary>
sealed class Palette
{
    public const string File = "Art/palette.json";
    public static readonly string[] Seasons = ["DeathBridge", "Factory", "Ship"];

    readonly Dictionary<string, string[]> m_tones = [];

    public Palette(byte[] json, string season)
    {
        using var data = JsonDocument.Parse(json, Json.Options);
        var root = data.RootElement;
        foreach (var colour in root.GetProperty("colours").EnumerateObject()) Add(colour);
        foreach (var tone in root.GetProperty("tones").EnumerateObject()) Add(tone);
        foreach (var colour in root.GetProperty("seasons").GetProperty(season).EnumerateObject()) Add(colour);
    }

    public IEnumerable<string> Names => m_tones.Keys;
    public bool Has(string name) => m_tones.ContainsKey(name);
    /// <summary>Top, bottom and rim; a plain colour is all three.</summary>
    public string[] this[string name] => m_tones[name];

    void Add(JsonProperty entry)
    {
        if (entry.Value.ValueKind == JsonValueKind.String)
        {
            var colour = entry.Value.GetString()!;
            m_tones[entry.Name] = [colour, colour, colour];
            return;
        }
        var tone = entry.Value.EnumerateArray().Select(v => v.GetString()!).ToArray();
        m_tones[entry.Name] = tone.Length > 2 ? tone : [tone[0], tone[1], m_tones["rim"][0]];
    }

    public static string Mix(string from, string to, double share)
    {
        Span<char> text = stackalloc char[7];
        text[0] = '#';
        for (var i = 1; i < 7; i += 2)
        {
            int a = Part(from, i), b = Part(to, i);
            ((int)Math.Round(a + (b - a) * share)).TryFormat(text[i..], out _, "x2", CultureInfo.InvariantCulture);
        }
        return new(text);
    }

    static int Part(string colour, int at) => int.Parse(colour.AsSpan(at, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
}
