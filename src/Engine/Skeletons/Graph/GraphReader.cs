using System.Text.Json;

namespace Wickward.Engine;

/// <summary>Turns the text of a graph into its states. Every error names its path and what is expected.</summary>
sealed class GraphReader(string key, Action<string, string> report)
{
    static readonly string[] s_kinds = ["bools", "ints", "floats", "triggers"];

    readonly AnimatorGraph m_graph = new() { Key = key };
    string[] m_names = [];

    public AnimatorGraph Read(string json)
    {
        JsonDocument document;
        try { document = JsonDocument.Parse(json, Json.Options); }
        catch (JsonException e)
        {
            report("", e.Message);
            return m_graph;
        }
        using (document)
        {
            var root = document.RootElement;
            if (!Fields(root, "", ["skeleton", "start", "any", "states", .. s_kinds])) return m_graph;
            m_graph.Skeleton = Text(root, "", "skeleton") ?? "";
            ReadParameters(root);
            if (!root.TryGetProperty("states", out var states) || states.ValueKind != JsonValueKind.Object || !states.EnumerateObject().Any())
            {
                report("states", "a graph needs states: {\"Idle\": {\"clip\": \"idle\"}}");
                return m_graph;
            }
            m_names = states.EnumerateObject().Select(s => s.Name).ToArray();
            m_graph.States = states.EnumerateObject().Select(ReadState).ToArray();
            m_graph.Any = Ways(root, "", "any");
            if (Text(root, "", "start") is { } start) m_graph.Start = Math.Max(State(start, "start"), 0);
        }
        return m_graph;
    }

    void ReadParameters(JsonElement root)
    {
        var found = new List<GraphParameter>();
        for (var kind = 0; kind < s_kinds.Length; kind++)
        {
            foreach (var name in Texts(root, "", s_kinds[kind]))
            {
                if (found.Any(p => p.Name == name)) report(s_kinds[kind], $"'{name}' stands there twice");
                else if (name is GraphCondition.End or GraphCondition.Time) report(s_kinds[kind], $"'{name}' has a meaning of its own in conditions");
                else found.Add(new(name, (GraphParameterKind)kind));
            }
        }
        m_graph.Parameters = found.ToArray();
    }

    GraphState ReadState(JsonProperty source)
    {
        var path = $"states.{source.Name}";
        var state = new GraphState { Name = source.Name };
        var fields = source.Value;
        if (!Fields(fields, path, "clip", "loop", "mix", "speed", "to", "keep")) return state;
        state.Clips = Texts(fields, path, "clip");
        state.Loop = fields.TryGetProperty("loop", out var loop) && loop.ValueKind == JsonValueKind.True;
        state.Mix = Number(fields, path, "mix");
        if (fields.TryGetProperty("speed", out var speed) && speed.ValueKind == JsonValueKind.String) state.SpeedFrom = Parameter(speed.GetString()!, $"{path}.speed", GraphParameterKind.Float);
        else state.Speed = Number(fields, path, "speed") ?? 1;
        state.Keep = Texts(fields, path, "keep").Select(t => Parameter(t, $"{path}.keep", GraphParameterKind.Trigger)).Where(p => p >= 0).ToArray();
        state.To = Ways(fields, path, "to");
        return state;
    }

    GraphWay[] Ways(JsonElement parent, string path, string name)
    {
        path = Join(path, name);
        if (!parent.TryGetProperty(name, out var ways)) return [];
        if (ways.ValueKind != JsonValueKind.Object)
        {
            report(path, "ways are written {\"State\": \"condition\"}");
            return [];
        }
        var found = new List<GraphWay>();
        foreach (var way in ways.EnumerateObject())
        {
            var own = Join(path, way.Name);
            var (condition, mix) = (way.Value, default(float?));
            if (condition.ValueKind == JsonValueKind.Object && Fields(condition, own, "if", "mix"))
            {
                mix = Number(condition, own, "mix");
                condition.TryGetProperty("if", out condition);
            }
            if (condition.ValueKind != JsonValueKind.String)
            {
                report(own, "a condition was expected, as in \"IsGround & SpeedX > 0\"");
                continue;
            }
            try
            {
                if (State(way.Name, path) is >= 0 and var state) found.Add(new(state, GraphCondition.Parse(condition.GetString()!, m_graph.Parameters), mix));
            }
            catch (FormatException e) { report(own, e.Message); }
        }
        return found.ToArray();
    }

    int State(string name, string path)
    {
        var found = Array.IndexOf(m_names, name);
        if (found < 0) report(path, $"no state '{name}'{Spelling.Hint(name, m_names)}");
        return found;
    }

    int Parameter(string name, string path, GraphParameterKind kind)
    {
        var found = Array.FindIndex(m_graph.Parameters, p => p.Name == name && p.Kind == kind);
        if (found < 0) report(path, $"no {kind.ToString().ToLowerInvariant()} '{name}'{Spelling.Hint(name, m_graph.Parameters.Where(p => p.Kind == kind).Select(p => p.Name))}");
        return found;
    }

    bool Fields(JsonElement element, string path, params string[] known)
    {
        if (element.ValueKind != JsonValueKind.Object)
        {
            report(path, "{...} was expected");
            return false;
        }
        foreach (var field in element.EnumerateObject())
            if (!known.Contains(field.Name)) report(Join(path, field.Name), $"unknown{Spelling.Hint(field.Name, known)}");
        return true;
    }

    string? Text(JsonElement parent, string path, string name)
    {
        if (!parent.TryGetProperty(name, out var value)) return null;
        if (value.ValueKind == JsonValueKind.String) return value.GetString();
        report(Join(path, name), "a text was expected");
        return null;
    }

    /// <summary>Reads a field that holds one text or a list of them.</summary>
    string[] Texts(JsonElement parent, string path, string name)
    {
        if (!parent.TryGetProperty(name, out var value)) return [];
        if (value.ValueKind == JsonValueKind.String) return [value.GetString()!];
        if (value.ValueKind == JsonValueKind.Array && value.EnumerateArray().All(v => v.ValueKind == JsonValueKind.String)) return value.EnumerateArray().Select(v => v.GetString()!).ToArray();
        report(Join(path, name), "a name or a list of names was expected");
        return [];
    }

    float? Number(JsonElement parent, string path, string name)
    {
        if (!parent.TryGetProperty(name, out var value)) return null;
        if (value.ValueKind == JsonValueKind.Number) return value.GetSingle();
        report(Join(path, name), "a number was expected");
        return null;
    }

    static string Join(string path, string name) => path == "" ? name : $"{path}.{name}";
}
