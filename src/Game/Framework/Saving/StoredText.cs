using System.Text;

namespace Wickward.Game;

/// <summary>
/// What all text formats of the store share. Text that cannot be read never stops the start of the game: it is reported, kept under
/// another key, and the player goes on with what can be read of it, or with the default.
/// </summary>
static class StoredText
{
    /// <summary>Why the last piece that is missing in what is being read could not be read.</summary>
    static string? s_unreadable;

    /// <summary>A stored text equal to its default is an empty collection.</summary>
    public static T Read<T>(string key, string defaultValue, Func<string, T> read) where T : new()
    {
        var text = Store.GetText(key, defaultValue);
        return text == defaultValue ? new() : TryRead(key, text, read, out var value) ? value : new();
    }

    public static bool TryRead<T>(string key, string text, Func<string, T> read, out T value)
    {
        s_unreadable = null;
        try
        {
            value = read(text);
            if (s_unreadable != null && Store.Has(key)) Store.KeepDamaged(key, s_unreadable);
            return true;
        }
        catch (Exception e)
        {
            Store.SetAside(key, e.Message);
            value = default!;
            return false;
        }
    }

    public static List<T> List<T>(string text, string between)
    {
        var list = new List<T>();
        Each(text, between, piece => list.Add(TextForm<T>.Read(piece)));
        return list;
    }

    /// <summary>The first of two equal keys counts, unless they are an error.</summary>
    public static Dictionary<TKey, TValue> Pairs<TKey, TValue>(string text, string between, string equals, bool unique = false) where TKey : notnull
    {
        var pairs = new Dictionary<TKey, TValue>();
        Each(text, between, piece =>
        {
            var (key, value) = Halves(piece, equals);
            if (!pairs.TryAdd(TextForm<TKey>.Read(key), TextForm<TValue>.Read(value)) && unique) throw new FormatException($"'{key}' stands there twice");
        });
        return pairs;
    }

    /// <summary>A damaged piece costs itself only, unless none can be read.</summary>
    static void Each(string text, string between, Action<string> read)
    {
        var (pieces, unread) = (text.Split(between), 0);
        foreach (var piece in pieces)
        {
            try { read(piece); }
            catch (Exception e) when (e is FormatException or OverflowException && ++unread < pieces.Length) { s_unreadable = e.Message; }
        }
    }

    /// <summary>What lies before and after the sign; a third part is ignored.</summary>
    public static (string, string) Halves(string piece, string sign)
    {
        var parts = piece.Split(sign);
        return parts.Length > 1 ? (parts[0], parts[1]) : throw new FormatException($"'{piece}' has no '{sign}'");
    }

    public static string Join<T>(IEnumerable<T>? values, string between)
    {
        if (values == null) return "";
        var text = new StringBuilder();
        foreach (var value in values) Add(text, TextForm<T>.Write(value), between, null, between);
        return End(text, between);
    }

    public static string Join<TKey, TValue>(IEnumerable<KeyValuePair<TKey, TValue>>? pairs, string between, string equals)
    {
        if (pairs == null) return "";
        var text = new StringBuilder();
        foreach (var (key, value) in pairs)
        {
            Add(text, TextForm<TKey>.Write(key), between, equals, equals);
            Add(text, TextForm<TValue>.Write(value), between, equals, between);
        }
        return End(text, between);
    }

    static void Add(StringBuilder text, string value, string between, string? equals, string then)
    {
        // One such sign inside a value would cost the player the whole list at the next start.
        if (value.Contains(between) || equals != null && value.Contains(equals))
        {
            Log.Error($"saved texts cannot hold '{between}' or '{equals}': {value}");
            value = value.Replace(between, "");
            if (equals != null) value = value.Replace(equals, "");
        }
        text.Append(value).Append(then);
    }

    static string End(StringBuilder text, string between)
    {
        if (text.Length > 0) text.Length -= between.Length;
        return text.ToString();
    }
}
