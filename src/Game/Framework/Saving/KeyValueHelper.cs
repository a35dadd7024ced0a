namespace Wickward.Game;

/// <summary>
/// An older text form of lists ("a,b") and dictionaries ("1:5;2:7"), still used by resources, upgrades, equipment and traits. Read and
/// write a key in the same form.
/// </summary>
public static class KeyValueHelper
{
    internal const string Item = ",", Entry = ";", Equal = ":";

    /// <summary>Reads a list, which ends at the first empty piece.</summary>
    public static List<T> GetList<T>(string key, string defautValue = "")
    {
        var text = Store.GetText(key, defautValue);
        return StoredText.TryRead(key, text, Read, out var list) ? list : [];

        static List<T> Read(string text)
        {
            var list = new List<T>();
            foreach (var piece in text.Split(Item))
            {
                if (piece == "") break;
                list.Add(TextForm<T>.Read(piece));
            }
            return list;
        }
    }

    public static void SetList<T>(string key, IReadOnlyList<T>? values) => Store.SetText(key, StoredText.Join(values, Item));

    public static Dictionary<T1, T2> GetDictionary<T1, T2>(string key, string defaultValue = "") where T1 : notnull =>
        StoredText.Read(key, defaultValue, text => StoredText.Pairs<T1, T2>(text, Entry, Equal));

    public static void SetDictionary<T1, T2>(string key, IReadOnlyDictionary<T1, T2>? values) where T1 : notnull =>
        Store.SetText(key, DictionaryToString(values));

    public static string DictionaryToString<T1, T2>(IReadOnlyDictionary<T1, T2>? values) where T1 : notnull =>
        StoredText.Join(values, Entry, Equal);

    public static Dictionary<T1, T2> StringToDictionary<T1, T2>(string? valueString) where T1 : notnull =>
        string.IsNullOrEmpty(valueString) ? [] : StoredText.Pairs<T1, T2>(valueString, Entry, Equal);
}
