using System.Text.Json;

namespace Wickward.Game;

/// <summary>
/// The authored data of a feature, read once at start-up and kept for the life of the process. It stands beside the feature's
/// other content in a file that is named like its type: content/Shop/ShopConfigObject.json.
/// </summary>
public abstract class ConfigObject
{
    public const string Folder = "configs";
    static readonly Dictionary<Type, (ConfigObject config, bool whole)> s_loaded = [];

    /// <summary>The one object of this type; errors of its file are told once, and then its defaults count.</summary>
    public static T Load<T>() where T : ConfigObject, new() => (T)Load(typeof(T), out _);

    /// <summary>Not whole when there is no such file, or when nothing can be made of it.</summary>
    public static ConfigObject Load(Type type, out bool whole)
    {
        if (s_loaded.TryGetValue(type, out var known))
        {
            whole = known.whole;
            return known.config;
        }
        var file = Assets.PathOf($"{Folder}/{type.Name}.json");
        var errors = new DataErrors($"{type.Name}.json");
        ConfigObject? config = null;
        if (File.Exists(file)) config = (ConfigObject?)Read(type, File.ReadAllBytes(file), errors);
        else errors.Add("", "there is no such file in the content");
        foreach (var line in errors.Lines) Log.Error(line);
        whole = config != null;
        config ??= (ConfigObject)Activator.CreateInstance(type)!;
        s_loaded[type] = (config, whole);
        return config;
    }

    /// <summary>The object that a file describes; null when nothing can be made of it.</summary>
    public static object? Read(Type type, ReadOnlyMemory<byte> json, DataErrors errors)
    {
        try
        {
            using var document = JsonDocument.Parse(json, Json.Options);
            return Fields.TryRead(document.RootElement, type, errors, out var value) ? value : null;
        }
        catch (JsonException e)
        {
            errors.Add(e);
            return null;
        }
    }

    /// <summary>Names of those that were asked for and are not there, for whoever cannot play without them.</summary>
    public static string Missing => string.Join(", ", s_loaded.Where(known => !known.Value.whole).Select(known => known.Key.Name));

    /// <summary>Reads them again at the next question: tests change them.</summary>
    public static void Forget() => s_loaded.Clear();
}
