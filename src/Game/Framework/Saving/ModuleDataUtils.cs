namespace Wickward.Game;

/// <summary>
/// Saves the state of features: a value, list, set or dictionary as one text under one key. A feature reads all its keys when it loads,
/// writes all when it saves, and then calls <see cref="Store.Save"/> once.
/// </summary>
public static class ModuleDataUtils
{
    const string Item = ModuleDataSpace.DIC, Equal = ModuleDataSpace.KEY_VALUE;

    /// <summary>Reads a value. A missing or damaged one gives what the default text says.</summary>
    public static T? GetDataWithConverter<T>(string key, string defaultValue = "")
    {
        var text = Store.GetText(key, defaultValue);
        if (StoredText.TryRead(key, text, TextForm<T>.Read, out var value)) return value;
        return text != defaultValue && StoredText.TryRead(key, defaultValue, TextForm<T>.Read, out value) ? value : default;
    }

    public static List<T> GetListWithConverter<T>(string key, string defaultValue = "") =>
        StoredText.Read(key, defaultValue, text => StoredText.List<T>(text, Item));

    public static HashSet<T> GetHashSetWithConverter<T>(string key, string defaultValue = "") =>
        StoredText.Read(key, defaultValue, text => new HashSet<T>(StoredText.List<T>(text, Item)));

    public static Dictionary<T1, T2> GetDicWithConverter<T1, T2>(string key, string defaultValue = "") where T1 : notnull =>
        StoredText.Read(key, defaultValue, text => StoredText.Pairs<T1, T2>(text, Item, Equal));

    public static void SetDataWithConverter<T>(string key, T? value, string defaultValue = "") =>
        Store.SetText(key, value == null ? defaultValue : TextForm<T>.Write(value));

    public static void SetListWithConverter<T>(string key, IReadOnlyList<T>? values, string defaultValue = "") =>
        Set(key, StoredText.Join(values, Item), defaultValue);

    public static void SetHashSetWithConverter<T>(string key, IReadOnlySet<T>? values, string defaultValue = "") =>
        Set(key, StoredText.Join(values, Item), defaultValue);

    public static void SetDicWithConverter<T1, T2>(string key, IReadOnlyDictionary<T1, T2>? values, string defaultValue = "") where T1 : notnull =>
        Set(key, StoredText.Join(values, Item, Equal), defaultValue);

    static void Set(string key, string text, string defaultValue) => Store.SetText(key, text == "" ? defaultValue : text);
}
