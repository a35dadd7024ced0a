namespace Wickward.Engine;

/// <summary>
/// An object tree described by a JSON file, ready to be made again and again. A field of this type takes a template's key:
/// the name of its file, wherever under content/ that lies ("box" for content/LevelObjects/Scenery/box.template.json).
/// <code>
/// {
///   "use": "crate",                        // begin with another template; all below changes or adds
///   "name": "box", "tag": "object-box", "layer": "Box", "active": true, "at": [0, 1], "turn": 0, "scale": 1,
///   "BoxCollider": {"size": [1, 1]},       // a component, with its fields named as in the code (properties with a small first letter)
///   "Damager": [{"m_damage": 3}, {}],      // several of a kind
///   "Rotator": {"enabled": false},
///   "m_brokenDelay": 0.1,                  // a field goes to the component that has it
///   "children": [{"name": "lid"}, {"use": "lamp", "name": "light"}]   // a name or path that "use" brought is changed, others are added
/// }
/// </code>
/// References are names or paths of objects ("lid", "arm/hand", "." itself, "/" the top, "hand#UiImage"). Behind an interface
/// an object tells its "type". Children take over the layer.
/// </summary>
public sealed class Template
{
    static readonly Dictionary<string, Template> s_known = [];
    static HashSet<string>? s_files;

    readonly string m_file;
    readonly Func<string> m_text;
    SceneObject? m_prototype;
    bool m_reading;

    Template(string key, string file, Func<string> text) => (Key, m_file, m_text) = (key, file, text);

    public string Key { get; internal set; } = "";

    /// <summary>Keys of all templates, in order.</summary>
    public static IEnumerable<string> Keys => Files.Union(s_known.Keys).Order(StringComparer.Ordinal);

    static HashSet<string> Files => s_files ??= Directory.Exists(Assets.PathOf("Templates"))
        ? [.. Directory.GetFiles(Assets.PathOf("Templates"), "*.json").Select(f => Path.GetFileNameWithoutExtension(f))] : [];

    /// <summary>The template of this key in the content; the error about an unknown one names the nearest right spelling.</summary>
    public static Template Load(string key)
    {
        if (s_known.TryGetValue(key, out var known)) return known;
        if (!Files.Contains(key)) throw new KeyNotFoundException($"unknown template '{key}'{Spelling.Hint(key, Keys)}");
        return s_known[key] = new Template(key, $"{key}.template.json", () => File.ReadAllText(Assets.PathOf($"Templates/{key}.json")));
    }

    public static bool Exists(string key) => s_known.ContainsKey(key) || Files.Contains(key);

    /// <summary>A template from text, for tests and for data that code puts together.</summary>
    public static Template Parse(string json, string name = "text")
    {
        var template = new Template(name, name, () => json);
        _ = template.Prototype;
        return template;
    }

    /// <summary>Adds a template from text, which can be used by its key from now on.</summary>
    public static Template Provide(string key, string json) => s_known[key] = new Template(key, key, () => json);

    /// <summary>The errors of a template, each with file, path and the nearest right spelling; empty when there are none.</summary>
    public static IReadOnlyList<string> Check(string key)
    {
        try { _ = Load(key).Prototype; }
        catch (DataException e) { return e.Lines; }
        catch (KeyNotFoundException e) { return [e.Message]; }
        return [];
    }

    /// <summary>
    /// Sets how a text in data becomes a value of this type; <paramref name="read"/> gives null or throws when there is none.
    /// Copies share these values.
    /// </summary>
    public static void Converter<T>(Func<string, T?> read, Func<IEnumerable<string>>? keys = null) where T : class =>
        Converters.Add(read, typeof(T), keys);

    /// <summary>Forgets all templates, because the content is in another folder or was built anew.</summary>
    public static void Forget()
    {
        s_known.Clear();
        s_files = null;
    }

    /// <summary>The tree that is copied. Outside of the scene and never active; to be read, not changed.</summary>
    public SceneObject Prototype
    {
        get
        {
            if (m_prototype != null) return m_prototype;
            if (m_reading) throw new DataException([$"{m_file}: it uses itself"]);
            m_reading = true;
            try
            {
                var errors = new DataErrors(m_file);
                var made = new TemplateReader(errors).Read(m_text(), Key);
                if (errors.Any || made == null) throw new DataException(errors.Lines);
                return m_prototype = made;
            }
            finally { m_reading = false; }
        }
    }
}
