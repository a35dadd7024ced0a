using System.Globalization;
using System.Text;

namespace Wickward.Game;

/// <summary>The oldest text forms of collections, with the signs of <see cref="KeyValueHelper"/>, and with lists and pairs inside dictionaries.</summary>
public static class KeyValueExtension
{
    const string Item = KeyValueHelper.Item, Entry = KeyValueHelper.Entry, Equal = KeyValueHelper.Equal, Number = "-", Group = "/", Bar = "|";

    public static List<T> GetList<T>(string key, string defautValue = "") => KeyValueHelper.GetList<T>(key, defautValue);
    public static void SetList<T>(string key, IReadOnlyList<T>? values) => KeyValueHelper.SetList(key, values);
    public static Dictionary<T1, T2> GetDictionary<T1, T2>(string key, string defaultValue = "") where T1 : notnull => KeyValueHelper.GetDictionary<T1, T2>(key, defaultValue);
    public static void SetDictionary<T1, T2>(string key, IReadOnlyDictionary<T1, T2>? values) where T1 : notnull => KeyValueHelper.SetDictionary(key, values);

    /// <summary>Reads a list of texts and keeps empty ones: an empty text gives a list of one empty text.</summary>
    public static List<string> GetListString(string savePlace, string defaultValue = "") => [.. Store.GetText(savePlace, defaultValue).Split(Item)];
    public static void SetListString(string savePlace, IReadOnlyList<string> value) => Store.SetText(savePlace, StoredText.Join(value, Item));

    /// <summary>Reads a dictionary. Only an empty text is an empty dictionary, whatever the default; a key that appears twice is an error.</summary>
    public static Dictionary<string, int> GetDictionary(string place, string defaultValue = "") =>
        Read(place, defaultValue, text => StoredText.Pairs<string, int>(text, Entry, Equal, unique: true));

    /// <summary>Saves a dictionary; null changes nothing.</summary>
    public static void SetDictionary(string place, Dictionary<string, int>? dic)
    {
        if (dic != null) Store.SetText(place, StoredText.Join(dic, Entry, Equal));
    }

    public static Dictionary<string, List<int>> GetDictionaryValueListInt(string place, string defaultValue = "") => Read(place, defaultValue, text =>
    {
        var dic = new Dictionary<string, List<int>>();
        foreach (var piece in text.Split(Entry))
        {
            var (key, numbers) = StoredText.Halves(piece, Equal);
            dic.Add(key, numbers == "" ? [] : StoredText.List<int>(numbers, Number));
        }
        return dic;
    });

    public static void SetDictionaryValueListInt(string place, Dictionary<string, List<int>>? dic)
    {
        if (dic == null) return;
        var texts = new Dictionary<string, string>();
        foreach (var (key, numbers) in dic) texts[key] = StoredText.Join(numbers, Number);
        Store.SetText(place, StoredText.Join(texts, Entry, Equal));
    }

    public static List<(string, int)> GetTupleList(string place, string defaultValue = "") => Read(place, defaultValue, Tuples);

    public static void SetTupleList(string place, List<(string, int)>? tuple)
    {
        if (tuple != null) Store.SetText(place, StoredText.Join(Pairs(tuple), Entry, Equal));
    }

    /// <summary>Saves groups of pairs as "1|a:2;b:3;/2|c:4;".</summary>
    public static void SetTupleForAutoGen(string place, List<(int, List<(string, int)>)> tuple)
    {
        var text = new StringBuilder();
        foreach (var (group, tuples) in tuple)
        {
            if (text.Length > 0) text.Append('/');
            text.Append(CultureInfo.InvariantCulture, $"{group}{Bar}{StoredText.Join(Pairs(tuples), Entry, Equal)}");
            if (tuples.Count > 0) text.Append(';');
        }
        Store.SetText(place, text.ToString());
    }

    public static List<(int, List<(string, int)>)> GetTupleForAutoGen(string place, string defaultValue = "") => Read(place, defaultValue, text =>
    {
        var groups = new List<(int, List<(string, int)>)>();
        foreach (var piece in text.Split(Group, StringSplitOptions.RemoveEmptyEntries))
        {
            var (number, tuples) = StoredText.Halves(piece, Bar);
            groups.Add((TextForm<int>.Read(number), Tuples(tuples.TrimEnd(Entry[0]))));
        }
        return groups;
    });

    static T Read<T>(string place, string defaultValue, Func<string, T> read) where T : new()
    {
        var text = Store.GetText(place, defaultValue);
        return text != "" && StoredText.TryRead(place, text, read, out var value) ? value : new();
    }

    static List<(string, int)> Tuples(string text)
    {
        var list = new List<(string, int)>();
        if (text == "") return list;
        foreach (var piece in text.Split(Entry))
        {
            var (name, number) = StoredText.Halves(piece, Equal);
            list.Add((name, TextForm<int>.Read(number)));
        }
        return list;
    }

    static IEnumerable<KeyValuePair<string, int>> Pairs(List<(string, int)> tuples)
    {
        foreach (var (name, number) in tuples) yield return new(name, number);
    }
}
