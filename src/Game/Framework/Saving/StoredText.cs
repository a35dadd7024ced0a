using System.Globalization;
using System.Text;

namespace Wickward.Game;

/// <summary>
/// Reading and writing that all text forms of the store share. Damaged text never stops the game: it is logged and kept under another key,
/// and what can be read of it counts, or else the default.
/// </summary>
static class StoredText
{
    /// <summary>Error of the last piece that could not be read; null while there is none.</summary>
    static string? s_unreadable;

    /// <summary>Reads a collection. A text equal to the default gives an empty one.</summary>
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

    /// <summary>Reads pairs. The first of two equal keys counts, unless keys must be unique.</summary>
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

    /// <summary>Reads all pieces. One that cannot be read is left out, but when none can be read this fails.</summary>
    static void Each(string text, string between, Action<string> read)
    {
        var (pieces, unread) = (text.Split(between), 0);
        foreach (var piece in pieces)
        {
            try { read(piece); }
            catch (Exception e) when (e is FormatException or OverflowException && ++unread < pieces.Length) { s_unreadable = e.Message; }
        }
    }

    /// <summary>The parts before and after the sign; a third part is ignored.</summary>
    public static (string, string) Halves(string piece, string sign)
    {
        var parts = piece.Split(sign);
        return parts.Length > 1 ? (parts[0], parts[1]) : throw new FormatException($"'{piece}' has no '{sign}'");
    }

    /// <summary>A number of a record that was split into its parts; one that is missing or no number is <paramref name="broken"/>.</summary>
    public static int Number(string[] parts, int at, int broken = 0) => at < parts.Length && int.TryParse(parts[at], CultureInfo.InvariantCulture, out var number) ? number : broken;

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
        // A separating sign inside a value would damage the whole list at the next start.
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
