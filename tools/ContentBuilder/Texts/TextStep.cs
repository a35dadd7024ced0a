using System.Text.Encodings.Web;
using System.Text.Json;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>
/// Puts the texts of all features together, one table for each language. A feature keeps its texts beside its other data as
/// texts.en.json, texts.vi.json; words that several features share are in Texts/en.json.
/// </summary>
sealed class TextStep : IStep
{
    const string English = "en";
    static readonly JsonSerializerOptions s_plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, WriteIndented = true };

    public string Name => "texts";

    public void Run(Build build)
    {
        var tables = new SortedDictionary<string, SortedDictionary<string, TextLine>>(StringComparer.Ordinal) { [English] = new(StringComparer.Ordinal) };
        foreach (var file in build.Files("*.json", "Texts")) Read(build, file, Path.GetFileNameWithoutExtension(file), tables);
        foreach (var file in build.Files("texts.*.json")) Read(build, file, Path.GetFileName(file).Split('.')[1], tables);
        foreach (var (language, table) in tables)
        {
            if (language != English) Compare(build, language, table, tables[English]);
            var texts = new Dictionary<string, string>();
            foreach (var (key, line) in table) texts[key] = line.Text;
            build.Write($"texts/{language}.json", JsonSerializer.SerializeToUtf8Bytes(texts, s_plain));
        }
    }

    static void Read(Build build, string file, string language, SortedDictionary<string, SortedDictionary<string, TextLine>> tables)
    {
        if (!tables.TryGetValue(language, out var table)) tables[language] = table = new(StringComparer.Ordinal);
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllBytes(file), Json.Options);
            foreach (var entry in document.RootElement.EnumerateObject())
            {
                if (entry.Value.ValueKind != JsonValueKind.String) build.Error(file, entry.Name, "a text was expected");
                else if (table.TryGetValue(entry.Name, out var other)) build.Error(file, entry.Name, $"this key has a text already, in content/{build.Name(other.File)}");
                else
                {
                    var line = new TextLine(file, entry.Value.GetString()!);
                    if (line.Fault is { } fault) build.Error(file, entry.Name, fault);
                    if (!TextLine.IsKey(entry.Name)) build.Error(file, entry.Name, "keys are small letters, digits and hyphens: 'relic-old-ring'");
                    table[entry.Name] = line;
                }
            }
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            build.Error(file, "", e.Message);
        }
    }

    static void Compare(Build build, string language, SortedDictionary<string, TextLine> table, SortedDictionary<string, TextLine> english)
    {
        foreach (var (key, line) in table)
        {
            if (!english.TryGetValue(key, out var original)) build.Error(line.File, key, $"English has no such key{Engine.Spelling.Hint(key, english.Keys)}");
            else if (line.Places != original.Places) build.Error(line.File, key, $"fills in {Say(line.Places)}, but the English text fills in {Say(original.Places)}");
        }
        foreach (var (key, line) in english)
            if (!table.ContainsKey(key)) build.Error(line.File, key, $"it has no '{language}' text: '{line.Text}'");
        static string Say(string places) => places == "" ? "nothing" : places;
    }
}
