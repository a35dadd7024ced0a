using System.Reflection;
using System.Text.RegularExpressions;
using Wickward.Engine;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>
/// Names of content that the code uses, so that templates, texts, pictures and sounds that are gone or misspelt are
/// found in the build; and the fields that the code changes while it runs.
/// </summary>
sealed partial class CodeNames
{
    readonly List<(string Kind, string Name, string Place)> m_names = [];
    readonly HashSet<string> m_asked = [];
    readonly HashSet<(Type?, string)> m_running = [];
    readonly HashSet<string> m_counted = [];

    /// <summary>Names of methods that run again and again: updates, routines and event handlers.</summary>
    [GeneratedRegex("^(Update|FixedUpdate|LateUpdate|MoveNext|On(?!Awake|Enable)[A-Z].*)$")]
    private static partial Regex Running();

    public CodeNames(Assembly code) => CodeReader.Read(code, Note, (method, field) =>
    {
        // A bool that changes may still be set from data, as the state to begin with.
        if (field.FieldType != typeof(bool) && Running().IsMatch(method.Name)) m_running.Add((field.DeclaringType, field.Name));
    });

    void Note(MethodBase method, ParameterInfo parameter, string word)
    {
        if (parameter.Member is { Name: "Exists", DeclaringType.Name: nameof(Template) }) m_asked.Add(word);
        else if (parameter is { Name: "questId", Member.Name: "Add" } or { Name: "ladder", Member.Name: "Reach" }) m_counted.Add(word);
        else if (parameter is { Name: "what", Member.Name: "AddWithTotal" }) m_counted.Add($"{word}-total");
        else if (KindOf(parameter) is { } kind) m_names.Add((kind, word, PlaceOf(method)));
    }

    /// <summary>Whether the game changes the field while it runs, so that setting it in data would have no lasting effect.</summary>
    public bool IsRunning(FieldInfo field) => m_running.Contains((field.DeclaringType, field.Name));

    /// <summary>What the game counts for the notice board, except kills of one kind and what is collected or spent.</summary>
    public IEnumerable<string> Counted => m_counted;

    /// <summary>Names in code that do not exist, except those of templates for which the code checks that first.</summary>
    public IEnumerable<string> Faults()
    {
        foreach (var (kind, name, place) in m_names)
            if (!m_asked.Contains(name) && Fault(kind, name) is { } fault) yield return $"{place}: {fault}";
    }

    public static string? Fault(string kind, string name) => name == "" || Known(kind, name) ? null : $"there is no {kind} '{name}'{Spelling.Hint(name, All(kind))}";

    static string? KindOf(ParameterInfo parameter) => (parameter.Member.DeclaringType?.Name, parameter.Member.Name, parameter.Name) switch
    {
        (_, _, "template") or (nameof(Template), nameof(Template.Load), _) => "template",
        (nameof(Texts), nameof(Texts.Get), "key") => "text",
        (nameof(Pictures), nameof(Pictures.Get), _) => "picture",
        (nameof(Sounds), nameof(Sounds.Play) or nameof(Sounds.PlayAt), "name") or ("SoundManager", "PlaySound" or "PlaySoundAt", "clip") => "sound",
        (nameof(Music), nameof(Music.Play), "name") => "music",
        (_, _, "relic" or "relicID" or "relicId") => "relic",
        (_, _, "traitID") => "trait",
        (nameof(SceneObject), nameof(SceneObject.SendMessage) or nameof(SceneObject.SendMessageUpwards), "method") => "method",
        _ => null,
    };

    static bool Known(string kind, string name) => kind switch
    {
        "template" => Template.Exists(name),
        "text" => Texts.Has(name),
        "picture" => Pictures.TryGet(name, out _),
        "sound" => Sounds.Exists(name),
        // Every relic and trait has an icon, which proves that it exists.
        "relic" => Pictures.TryGet("icon-" + name, out _),
        "trait" => Pictures.TryGet(name, out _),
        "item" or "method" => All(kind).Contains(name),
        _ => Music.Names.Contains(name),
    };

    static IEnumerable<string> All(string kind) => kind switch
    {
        "template" => Template.Keys,
        "text" => Texts.Keys,
        "picture" => Pictures.Keys,
        "sound" => Sounds.Names,
        "relic" => Pictures.Keys.Where(key => key.StartsWith("icon-relic-", StringComparison.Ordinal)).Select(key => key[5..]),
        "trait" => Pictures.Keys.Where(key => key.StartsWith("trait-", StringComparison.Ordinal)),
        "item" => ConfigObject.Load<ItemConfigObject>().m_itemList.Select(item => $"{item.id}"),
        "method" => s_methods.Value,
        _ => Music.Names,
    };

    /// <summary>Every operation that a message can reach, on any component.</summary>
    static readonly Lazy<HashSet<string>> s_methods = new(() =>
        [.. new[] { typeof(Component), typeof(ConfigObject) }.SelectMany(any => any.Assembly.GetTypes()).Where(type => type.IsSubclassOf(typeof(Component))).SelectMany(Messages.NamesOf)]);

    /// <summary>Type and method for a message; lambdas and routines are in types that the compiler made, so the one around these is named.</summary>
    static string PlaceOf(MethodBase method)
    {
        var type = method.DeclaringType!;
        while (type.Name.StartsWith('<') && type.DeclaringType is { } outer) type = outer;
        return $"{type.Name}.{method.Name}";
    }
}
