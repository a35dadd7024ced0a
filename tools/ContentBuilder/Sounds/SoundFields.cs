using System.Text.Json;
using System.Text.Json.Nodes;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Reads one object of a sound's source. Keys that were never read are errors, as they are most often misspelt.</summary>
sealed class SoundFields(JsonObject data)
{
    readonly HashSet<string> m_known = [];

    public JsonNode? Get(string key)
    {
        m_known.Add(key);
        return data[key];
    }

    public bool Has(string key) => Get(key) != null;
    public double Number(string key, double otherwise) => Get(key) is { } node ? Number(node, key) : otherwise;
    public string Text(string key, string otherwise = "") => Get(key) is { } node ? Text(node, key) : otherwise;
    public Bend? Bend(string key) => Get(key) is { } node ? new Bend(Values(node, key)) : null;
    public double[]? Numbers(string key) => Get(key) is { } node ? Values(node, key) : null;

    public T? Inner<T>(string key, Func<SoundFields, T> read) where T : class => Get(key) is { } node ? Read(node, key, read) : null;

    public T[] List<T>(string key, Func<SoundFields, T> read) => Get(key) switch
    {
        null => [],
        JsonArray list => [.. list.Select((node, i) => Read(node, $"{key}[{i}]", read))],
        _ => throw new SoundException("a list was expected", key),
    };

    /// <summary>Reads objects by name, in the order of the file.</summary>
    public Dictionary<string, T> Named<T>(string key, Func<SoundFields, T> read) => Get(key) switch
    {
        null => [],
        JsonObject group => group.ToDictionary(p => p.Key, p => Read(p.Value, $"{key}.{p.Key}", read)),
        _ => throw new SoundException("an object was expected", key),
    };

    public static T Read<T>(JsonNode? node, string path, Func<SoundFields, T> read)
    {
        if (node is not JsonObject inner) throw new SoundException("an object was expected", path);
        try
        {
            var fields = new SoundFields(inner);
            var result = read(fields);
            foreach (var (key, _) in inner)
                if (!fields.m_known.Contains(key)) throw new SoundException($"nobody reads this key{Spelling.Hint(key, fields.m_known)}", key);
            return result;
        }
        catch (SoundException e)
        {
            throw e.Inside(path);
        }
    }

    /// <summary>Reads a number, which may be written as a note.</summary>
    static double Number(JsonNode node, string path) => node.GetValueKind() switch
    {
        JsonValueKind.Number => node.GetValue<double>(),
        JsonValueKind.String => Tone.Hertz(Tone.Key(node.GetValue<string>())),
        _ => throw new SoundException("a number was expected", path),
    };

    static string Text(JsonNode node, string path) => node.GetValueKind() == JsonValueKind.String ? node.GetValue<string>() : throw new SoundException("a text was expected", path);

    public static double[] Values(JsonNode node, string path) => node is JsonArray list ? [.. list.Select(v => Number(v!, path))] : [Number(node, path)];
}
