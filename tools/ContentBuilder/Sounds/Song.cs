using System.Text.Json.Nodes;

namespace Wickward.ContentBuilder;

/// <summary>A piece of music as written in its source.</summary>
sealed record Song
{
    public sealed record Track(string Instrument, string Layer, double Gain, double Pan, double Room, double Loose, double Uneven, double Strum, double[] Echo, int Centre, double Shift);

    public double Tempo { get; init; }
    public double Beats { get; init; }
    public double Swing { get; init; }
    public double Room { get; init; }
    public Dictionary<string, SoundLayer[]> Instruments { get; init; } = [];
    public Dictionary<string, Track> Tracks { get; init; } = [];
    /// <summary>The notes of each track through the whole form.</summary>
    public Dictionary<string, List<Note>> Played { get; init; } = [];
    public double Length { get; init; }

    public static Dictionary<string, SoundLayer[]> ReadInstruments(JsonNode? file) =>
        SoundFields.Read(new JsonObject { ["instruments"] = file?.DeepClone() }, "", from => Instrumentation(from));

    static Dictionary<string, SoundLayer[]> Instrumentation(SoundFields from)
    {
        var result = new Dictionary<string, SoundLayer[]>();
        if (from.Get("instruments") is JsonObject group)
            foreach (var (name, _) in group) result[name] = new SoundFields(group).List(name, SoundLayer.Read);
        return result;
    }

    public static Song Read(SoundFields from, Dictionary<string, SoundLayer[]> instruments)
    {
        // These keys are remarks for people and not used here.
        foreach (var key in (string[])["about", "strong", "colours"]) from.Get(key);
        var known = new Dictionary<string, SoundLayer[]>(instruments);
        foreach (var (name, layers) in Instrumentation(from)) known[name] = layers;
        var tracks = from.Named("tracks", track => ReadTrack(track, known));
        var song = new Song
        {
            Tempo = from.Number("tempo", 100),
            Beats = from.Number("beats", 4),
            Swing = from.Number("swing", 0),
            Room = from.Number("room", 1.2),
            Instruments = known,
            Tracks = tracks,
            Played = tracks.Keys.ToDictionary(t => t, _ => new List<Note>()),
        };
        var patterns = (from.Get("patterns") as JsonObject)?.ToDictionary(p => p.Key, p => p.Value!.GetValue<string>()) ?? [];
        var sections = from.Get("sections") as JsonObject ?? throw new SoundException("a piece needs sections", "sections");
        var start = 0.0;
        foreach (var name in (from.Get("form") as JsonArray ?? []).Select(n => n!.GetValue<string>()))
        {
            try
            {
                start += song.Add(Section(sections, name), patterns, start);
            }
            catch (SoundException e)
            {
                throw e.Inside($"sections.{name}");
            }
        }
        return song with { Length = start };
    }

    static Track ReadTrack(SoundFields from, Dictionary<string, SoundLayer[]> instruments)
    {
        var instrument = from.Text("instrument");
        if (!instruments.ContainsKey(instrument)) throw new SoundException($"there is no instrument '{instrument}'{Engine.Spelling.Hint(instrument, instruments.Keys)}", "instrument");
        return new Track(instrument, from.Text("layer", "calm"), from.Number("gain", 0), from.Number("pan", 0), from.Number("room", .15), from.Number("loose", .004),
            from.Number("uneven", .7), from.Number("strum", 0), from.Numbers("echo") ?? [0, 0, 0], Tone.Key(from.Text("centre", "C4")), from.Number("shift", 0));
    }

    /// <summary>A section together with the fields of those that it is "like".</summary>
    static Dictionary<string, JsonNode?> Section(JsonObject sections, string name)
    {
        var result = new Dictionary<string, JsonNode?>();
        for (string? next = name; next != null;)
        {
            if (sections[next] is not JsonObject section) throw new SoundException($"there is no such section{Engine.Spelling.Hint(next, sections.Select(s => s.Key))}");
            next = section["like"]?.GetValue<string>();
            foreach (var (key, value) in section) if (key != "like") result.TryAdd(key, value);
        }
        return result;
    }

    /// <summary>Adds the notes of a section from a beat on, and gives its length.</summary>
    double Add(Dictionary<string, JsonNode?> section, Dictionary<string, string> patterns, double start)
    {
        var written = section.GetValueOrDefault("chords")?.GetValue<string>() ?? throw new SoundException("a section needs chords", "chords");
        var chords = Notation.Bars(written, Beats).Select(c => (c.Start, Chord.Read(c.Word))).ToList();
        var size = written.Split('|').Length * Beats;
        var level = section.GetValueOrDefault("level")?.GetValue<double>() ?? 0;
        foreach (var (track, node) in section)
        {
            if (track is "chords" or "level") continue;
            if (!Tracks.TryGetValue(track, out var played)) throw new SoundException($"there is no such track{Engine.Spelling.Hint(track, Tracks.Keys)}", track);
            var text = node!.GetValue<string>();
            if (text == "") continue;
            text = patterns.GetValueOrDefault(text, text);
            var span = text.Split('|').Length * Beats;
            try
            {
                // Texts shorter than the section repeat.
                for (var turn = 0; turn < Math.Ceiling(size / span); turn++)
                {
                    var offset = turn * span;
                    foreach (var note in Notation.Notes(text, played.Centre, [.. chords.Select(c => (c.Start - offset, c.Item2))], Beats))
                        if (note.Start + offset < size) Played[track].Add(note with { Start = start + note.Start + offset, Level = note.Level + level });
                }
            }
            catch (SoundException e)
            {
                throw e.Inside(track);
            }
        }
        return size;
    }
}
