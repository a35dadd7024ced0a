using System.Globalization;

namespace Wickward.Game;

/// <summary>The text form of a type in the store, looked up once for each type.</summary>
static class TextForm<T>
{
    static readonly CultureInfo s_culture = CultureInfo.InvariantCulture;

    public static readonly Func<string, T> Read;
    public static readonly Func<T, string> Write;

    static TextForm()
    {
        var type = typeof(T);
        if (type == typeof(string)) (Read, Write) = Of<string>(text => text, value => value ?? "");
        else if (type == typeof(int)) (Read, Write) = Of(text => int.Parse(text, NumberStyles.AllowLeadingSign, s_culture), value => value.ToString(s_culture));
        else if (type == typeof(long)) (Read, Write) = Of(text => long.Parse(text, NumberStyles.AllowLeadingSign, s_culture), value => value.ToString(s_culture));
        else if (type == typeof(float)) (Read, Write) = Of(text => float.Parse(text, NumberStyles.Float, s_culture), value => value.ToString(s_culture));
        else if (type == typeof(bool)) (Read, Write) = Of(bool.Parse, value => value ? "True" : "False");
        else
        {
            var name = $"{type.FullName}Converter";
            var converter = type.Assembly.GetType(name) is { } found ? Activator.CreateInstance(found) as SaveDataConverter<T> : null;
            if (converter == null) throw new NotSupportedException($"{type.Name} cannot be saved: there is no {name}");
            (Read, Write) = (converter.FromText, value => value == null ? converter.EmptyText : converter.ToText(value));
        }
    }

    static (Func<string, T>, Func<T, string>) Of<TValue>(Func<string, TValue> read, Func<TValue, string> write) =>
        ((Func<string, T>)(object)read, (Func<T, string>)(object)write);
}
