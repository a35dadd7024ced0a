using System.Text.Json;

namespace Wickward.Engine;

/// <summary>The text styles by name, so that labels look the same on every panel.</summary>
public static class TextStyles
{
    const string StylesFile = "text-styles.json";
    static Dictionary<string, TextStyle>? s_styles;

    public static TextStyle Get(string name)
    {
        s_styles ??= Read();
        if (s_styles.TryGetValue(name, out var style)) return style;
        throw new KeyNotFoundException($"no text style '{name}'{Spelling.Hint(name, s_styles.Keys)}");
    }

    public static IReadOnlyCollection<string> Names => (s_styles ??= Read()).Keys;

    static Dictionary<string, TextStyle> Read()
    {
        var styles = new Dictionary<string, TextStyle>();
        using var json = JsonDocument.Parse(File.ReadAllBytes(Assets.PathOf(StylesFile)), Json.Options);
        foreach (var row in json.RootElement.EnumerateObject())
        {
            var style = new TextStyle(30);
            foreach (var value in row.Value.EnumerateObject())
            {
                switch (value.Name)
                {
                    case "size": style.Size = value.Value.GetSingle(); break;
                    case "font": style.Font = value.Value.GetString()!; break;
                    case "color": style.Color = ColorOf(value, row.Name); break;
                    case "outline": style.Outline = ColorOf(value, row.Name); break;
                    case "outlineWidth": style.OutlineWidth = value.Value.GetSingle(); break;
                    case "shadow": style.Shadow = ColorOf(value, row.Name); break;
                    case "shadowOffset": style.ShadowOffset = new(value.Value[0].GetSingle(), value.Value[1].GetSingle()); break;
                    case "spacing": style.Spacing = value.Value.GetSingle(); break;
                    case "stretch": style.Stretch = value.Value.GetSingle(); break;
                    case "lineHeight": style.LineHeight = value.Value.GetSingle(); break;
                    case "evenDigits": style.EvenDigits = value.Value.GetBoolean(); break;
                    default: throw new FormatException($"{StylesFile}: '{row.Name}' has no value '{value.Name}'");
                }
            }
            styles[row.Name] = style;
        }
        return styles;
    }

    static Color ColorOf(JsonProperty value, string style) => Palette.TryRead(value.Value.GetString(), out var color)
        ? color
        : throw new FormatException($"{StylesFile}: '{style}' names no colour with '{value.Value}'");
}
