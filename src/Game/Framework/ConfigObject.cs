using System.Text.Json;

namespace Wickward.Game;

/// <summary>Data of a feature from its file in content, read once at start-up. The file has the name of the type: content/Shop/ShopConfigObject.json.</summary>
public abstract class ConfigObject
{
    public const string Folder = "configs";
    static readonly Dictionary<Type, (ConfigObject config, bool whole)> s_loaded = [];

    /// <summary>The data of this type. Errors in its file are logged once, and then the defaults of the class count.</summary>
    public static T Load<T>() where T : ConfigObject, new() => (T)Load(typeof(T), out _);

    /// <summary>The data of this type. Not whole when its file is missing or cannot be read at all.</summary>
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

    /// <summary>Reads an object from JSON; null when it cannot be read at all.</summary>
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

    /// <summary>Names of the data that was asked for and is missing, for the message at the start of a broken installation.</summary>
    public static string Missing => string.Join(", ", s_loaded.Where(known => !known.Value.whole).Select(known => known.Key.Name));

    /// <summary>Reads all data again when it is next asked for; tests change it.</summary>
    public static void Forget() => s_loaded.Clear();
}
