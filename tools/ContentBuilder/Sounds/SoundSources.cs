using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>
/// The sources of all sounds: effects in *.sounds.json beside the feature they belong to, pieces in music-*.json, and their instruments.
/// </summary>
sealed class SoundSources
{
    const string Instruments = "Sounds/instruments.json";

    readonly Build m_build;
    readonly SortedDictionary<string, (string File, JsonObject Source)> m_effects = new(StringComparer.Ordinal);
    readonly SortedDictionary<string, (string File, JsonObject Source)> m_songs = new(StringComparer.Ordinal);
    readonly JsonObject m_instruments;

    public SoundSources(Build build)
    {
        m_build = build;
        foreach (var file in build.Files("*.sounds.json"))
            foreach (var (name, source) in Parse(file))
            {
                if (m_effects.TryGetValue(name, out var other)) build.Error(file, name, $"there is such a sound already, in content/{build.Name(other.File)}");
                else if (source is JsonObject effect) m_effects[name] = (file, effect);
                else build.Error(file, name, "an object was expected");
            }
        foreach (var file in build.Files("music-*.json")) m_songs[Path.GetFileNameWithoutExtension(file)] = (file, Parse(file));
        m_instruments = Parse(Path.Combine(build.Source, Instruments));
    }

    public IEnumerable<string> Effects => m_effects.Keys;
    public IEnumerable<string> Songs => m_songs.Keys;

    JsonObject Parse(string file)
    {
        try
        {
            return JsonNode.Parse(File.ReadAllBytes(file), documentOptions: Json.Options) as JsonObject ?? throw new JsonException("an object was expected");
        }
        catch (Exception e) when (e is JsonException or IOException)
        {
            m_build.Error(file, "", e.Message);
            return [];
        }
    }

    /// <summary>An effect together with the fields of those that it is "like"; null after reporting an error.</summary>
    public JsonObject? Effect(string name)
    {
        var result = new JsonObject();
        var seen = new HashSet<string>();
        for (var next = name; next != null;)
        {
            if (!m_effects.TryGetValue(next, out var effect) || !seen.Add(next))
            {
                m_build.Error(m_effects[name].File, $"{name}.like", effect.Source == null ? $"there is no sound '{next}'{Spelling.Hint(next, m_effects.Keys)}" : "the sounds take over from one another in a circle");
                return null;
            }
            next = effect.Source["like"]?.GetValue<string>();
            foreach (var (key, value) in effect.Source)
                if (key != "like" && !result.ContainsKey(key)) result[key] = value?.DeepClone();
        }
        return result;
    }

    /// <summary>All data that a piece is made from, for finding it in the cache.</summary>
    public byte[] SongBytes(string name) => Encoding.UTF8.GetBytes(m_songs[name].Source.ToJsonString() + m_instruments.ToJsonString());

    public Song Song(string name) => SoundFields.Read(m_songs[name].Source, "", from => ContentBuilder.Song.Read(from, ContentBuilder.Song.ReadInstruments(m_instruments)));

    public void Error(string name, SoundException e)
    {
        var song = m_songs.TryGetValue(name, out var source);
        m_build.Error(song ? source.File : m_effects[name].File, song ? e.Path : $"{name}.{e.Path}".TrimEnd('.'), e.Message);
    }
}
