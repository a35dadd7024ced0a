using System.Text.Json;

namespace Wickward.Game;

/// <summary>The list of objects: placed ones and the short forms for monsters, fights, coins and the camera.</summary>
public sealed partial class FloorReader
{
    const int DoorMost = 18;

    void ReadObjects(JsonElement objects)
    {
        var index = 0;
        foreach (var entry in objects.EnumerateArray())
        {
            var path = $"objects[{index++}]";
            try { Add(entry, path); }
            catch (FormatException e) { Fault(path, e.Message); }
            catch (Exception e)
            {
                Fault(path, $"is not written as the format wants it: {e.Message}");
            }
        }
    }

    void Add(JsonElement entry, string source)
    {
        var zone = Area(entry);
        var path = new List<Vector2>();
        if (entry.TryGetProperty("path", out var nodes)) AddPath(nodes, path);
        if (entry.TryGetProperty("fight", out var fight)) AddFight(entry, fight.GetString()!, zone, source);
        else if (!IsObject(entry) && entry.TryGetProperty("coins", out var coins)) AddCoins(entry, coins.GetInt32(), path, source);
        else if (entry.TryGetProperty("look", out var look)) AddCamera("camera-offset", "offset", look, entry, zone, source);
        else if (entry.TryGetProperty("zoom", out var zoom)) AddCamera("camera-zoom", "m_ratio", zoom, entry, zone, source);
        else if (entry.TryGetProperty("spawn", out var spawn))
        {
            var pool = Pool(spawn);
            var fields = Fields(entry);
            if (entry.TryGetProperty("gate", out var gate)) fields["m_spawnRequirement"] = gate;
            foreach (var place in Spots(entry.GetProperty("at"))) Put(Likeliest(pool), place, entry, fields, source, pool: pool);
        }
        else if (Text(entry, "use") is { } use)
        {
            var places = entry.TryGetProperty("at", out var at) ? Spots(at) : path.Count > 0 ? [path[0]] : [zone is { } area ? new(area.Left, area.Bottom) : Vector2.Zero];
            var fields = Fields(entry);
            foreach (var place in places)
                Put(use, place, entry, fields, source, zone, [.. path], use == "combat-door" ? DoorHeight(entry, place) : null);
        }
        else throw new FormatException("needs one of use, spawn, fight, coins, look, zoom");
    }

    void Put(string use, Vector2 place, JsonElement entry, Dictionary<string, JsonElement> fields, string source, FloorArea? zone = null, Vector2[]? path = null, float? size = null, Dictionary<string, int>? pool = null) =>
        m_floor.Things.Add(new(use, place.X, place.Y + (FloatingThings.Contains(use) ? 0.5f : 0))
        {
            Name = Text(entry, "name"),
            Flip = entry.TryGetProperty("flip", out var flip) && flip.GetBoolean(),
            Turn = Number(entry, "turn") ?? 0,
            Scale = Number(entry, "scale") ?? 1,
            Skin = Text(entry, "skin"),
            Size = Number(entry, "size") ?? size,
            Zone = zone,
            Path = path ?? [],
            Pool = pool,
            Fields = fields,
            Source = source,
        });

    void AddCamera(string use, string field, JsonElement value, JsonElement entry, FloorArea? zone, string source)
    {
        if (zone is not { } area) throw new FormatException("needs a zone");
        var fields = Fields(entry);
        fields[field] = value;
        m_floor.Things.Add(new(use, area.Left, area.Bottom) { Zone = area, Fields = fields, Source = source });
    }

    /// <summary>Sets coins out in a line, or along a parabola through both ends that rises so much above the higher one.</summary>
    void AddCoins(JsonElement entry, int count, List<Vector2> path, string source)
    {
        Vector2 from = path[0], to = path[^1];
        var high = Number(entry, "high") ?? 0;
        var top = Math.Max(from.Y, to.Y) + high;
        float rise = MathF.Sqrt(top - from.Y), fall = MathF.Sqrt(top - to.Y);
        var fields = Fields(entry);
        for (var i = 0; i < count; i++)
        {
            var t = i / (float)Math.Max(count - 1, 1);
            var place = Vector2.Lerp(from, to, t);
            if (high != 0) place.Y = top - MathF.Pow(rise - (rise + fall) * t, 2);
            m_floor.Things.Add(new("coin", place.X, place.Y + 0.5f) { Fields = fields, Source = source });
        }
    }

    void AddFight(JsonElement entry, string key, FloorArea? zone, string source)
    {
        var fight = new FloorFight(key, Text(entry, "end") ?? key + "-end") { Zone = zone, Fields = Fields(entry), Source = source };
        m_floor.Fights.Add(fight);
        if (entry.TryGetProperty("doors", out var doors))
            foreach (var place in Spots(doors)) fight.Doors.Add(new("combat-door", place.X, place.Y) { Size = DoorHeight(entry, place), Fight = fight, Source = source });
        m_floor.Things.AddRange(fight.Doors);
        foreach (var described in entry.GetProperty("waves").EnumerateArray())
        {
            var wave = new FloorWave();
            foreach (var word in described.EnumerateObject())
            {
                if (word.Name.Length > 1) { wave.Fields[word.Name] = word.Value; continue; }
                var pool = Pool(word.Value);
                var use = Likeliest(pool);
                foreach (var place in Cells(word.Name[0]))
                    wave.Monsters.Add(new(use, place.X, place.Y + (FloatingThings.Contains(use) ? 0.5f : 0)) { Flip = place.X > m_floor.Width / 2f, Pool = pool, Fight = fight, Wave = fight.Waves.Count, Source = source });
            }
            fight.Waves.Add(wave);
            m_floor.Things.AddRange(wave.Monsters);
        }
    }

    /// <summary>Height of a door, which reaches up to the ceiling unless the file tells otherwise.</summary>
    float DoorHeight(JsonElement entry, Vector2 foot) => Number(entry, "m_height") is { } height and not 0 ? height : m_floor.Room((int)foot.X, (int)foot.Y, DoorMost);

    /// <summary>Reads the marks of monsters that lead, the first leader first.</summary>
    void ReadLeads(string marks)
    {
        for (var i = 0; i < marks.Length; i++)
        {
            var monsters = m_marks.TryGetValue(marks[i], out var cells) ? m_floor.Things.FindAll(thing => thing.Pool != null && cells.Contains(new(thing.X, MathF.Floor(thing.Y)))) : [];
            if (monsters.Count == 0) Fault("leads", $"no monster stands at '{marks[i]}'");
            foreach (var monster in monsters) monster.Lead = i + 1;
        }
    }

    // ---- words and places

    static Dictionary<string, JsonElement> Fields(JsonElement entry)
    {
        var fields = new Dictionary<string, JsonElement>();
        foreach (var word in entry.EnumerateObject())
            if (!s_words.Contains(word.Name) || word.Name == "coins" && IsObject(entry)) fields[word.Name] = word.Value;
        return fields;
    }

    /// <summary>Whether the entry places an object. Its coins are then its own, as those of a chest.</summary>
    static bool IsObject(JsonElement entry) => entry.TryGetProperty("use", out _);

    static float? Number(JsonElement entry, string name) => entry.TryGetProperty(name, out var value) ? value.GetSingle() : null;

    static Dictionary<string, int> Pool(JsonElement spawn)
    {
        if (spawn.ValueKind == JsonValueKind.String) return new() { [spawn.GetString()!] = 1 };
        var pool = new Dictionary<string, int>();
        foreach (var entry in spawn.EnumerateObject()) pool[entry.Name] = entry.Value.GetInt32();
        return pool;
    }

    static string Likeliest(Dictionary<string, int> pool)
    {
        var best = "";
        foreach (var (name, weight) in pool)
            if (best == "" || weight > pool[best]) best = name;
        return best == "" ? throw new FormatException("needs a monster") : best;
    }

    List<Vector2> Cells(char mark)
    {
        if (!m_marks.TryGetValue(mark, out var cells)) throw new FormatException($"mark '{mark}' does not stand in the rows");
        m_used.Add(mark);
        return cells;
    }

    List<Vector2> Spots(JsonElement at)
    {
        if (at.ValueKind != JsonValueKind.String) return [new(at[0].GetSingle(), at[1].GetSingle())];
        var places = new List<Vector2>();
        foreach (var mark in at.GetString()!) places.AddRange(Cells(mark));
        return places;
    }

    void AddPath(JsonElement nodes, List<Vector2> path)
    {
        if (nodes.ValueKind == JsonValueKind.String) path.AddRange(Spots(nodes));
        else foreach (var node in nodes.EnumerateArray()) path.AddRange(Spots(node));
    }

    FloorArea? Area(JsonElement entry)
    {
        if (!entry.TryGetProperty("zone", out var zone)) return null;
        if (zone.ValueKind == JsonValueKind.String)
        {
            var marks = zone.GetString()!;
            Vector2 a = Cells(marks[0])[0], b = Cells(marks[^1])[^1];
            return new(Math.Min(a.X, b.X) - 0.5f, Math.Min(a.Y, b.Y), Math.Max(a.X, b.X) + 0.5f, Math.Max(a.Y, b.Y) + 1);
        }
        var foot = Spots(entry.GetProperty("at"))[0];
        return new(foot.X - zone[0].GetSingle() / 2, foot.Y, foot.X + zone[0].GetSingle() / 2, foot.Y + zone[1].GetSingle());
    }
}
