using System.Globalization;
using System.Text.Json;

namespace Wickward.Game;

/// <summary>Settings by key that could change without a new version of the game. Until they are fetched during start-up, every key gives false, 0 or null.</summary>
public static partial class RemoteConfig
{
    static readonly JsonSerializerOptions s_simple = new() { IncludeFields = true, AllowTrailingCommas = true };
    static readonly JsonSerializerOptions s_full = new(s_simple) { PropertyNameCaseInsensitive = true };

    public static bool fetchComplete { get; private set; }

    /// <summary>A value as bool, number or text.</summary>
    public static T? GetValue<T>(string key)
    {
        if (!typeof(T).IsPrimitive && typeof(T) != typeof(string)) return Refuse<T>("primitive");
        // PERF: some values are asked for in every step of the hero.
        if (Known<T>.Version != s_version) (Known<T>.Values, Known<T>.Version) = ([], s_version);
        if (Known<T>.Values.TryGetValue(key, out var known)) return known;
        var value = s_data.TryGetValue(key, out var text) && TryRead(text, "", static t => (T)Convert.ChangeType(t, typeof(T), CultureInfo.InvariantCulture), out var read) ? read : Missing<T>(key);
        return Known<T>.Values[key] = value;
    }

    static class Known<T>
    {
        public static Dictionary<string, T?> Values = [];
        public static int Version = -1;
    }

    /// <summary>An object from JSON. Names must match exactly.</summary>
    public static T? GetJsonValue<T>(string key) where T : class => Parse<T>(key, s_simple);

    /// <summary>An object from JSON with lists and objects inside. Capitals make no difference.</summary>
    public static T? GetJsonComplicatedValue<T>(string key) where T : class => Parse<T>(key, s_full);

    /// <summary>Reads an object; an empty text means null on purpose.</summary>
    static T? Parse<T>(string key, JsonSerializerOptions options) where T : class
    {
        if (!s_data.TryGetValue(key, out var text)) return Missing<T>(key);
        return text == "" ? null : TryRead(text, "JSON ", t => JsonSerializer.Deserialize<T>(t, options), out var value) ? value : Missing<T>(key);
    }

    static bool TryRead<T>(string text, string kind, Func<string, T?> read, out T? value)
    {
        try
        {
            value = read(text);
            return true;
        }
        catch (Exception e)
        {
            Log.ErrorOnce($"{typeof(T).Name} - Can not convert from {kind}{text} to {typeof(T).Name} - {e.Message}");
            value = default;
            return false;
        }
    }

    static T? Refuse<T>(string kind)
    {
        Log.Error($"{typeof(T).Name} - Don't support the type is not {kind} type");
        return default;
    }

    static T? Missing<T>(string key)
    {
        // Logged once only, as views ask every frame.
        Log.Once($"warning: {typeof(T).Name} - Not found value for key {key} and return default value of type {typeof(T).Name}");
        return default;
    }
}
