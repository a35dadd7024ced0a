using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Wickward.ContentBuilder;

/// <summary>Reading and writing the plain parts of SVG: numbers, attributes, outlines.</summary>
static partial class Svg
{
    [GeneratedRegex(@"-?\d*\.?\d+")]
    private static partial Regex Number { get; }

    /// <summary>All numbers in a text, also such as ".5" and "-.8".</summary>
    public static double[] Numbers(string? text) =>
        text == null ? [] : Number.Matches(text).Select(m => Value(m.Value)).ToArray();

    public static double Value(string? text, double otherwise = 0) =>
        text == null ? otherwise : double.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    public static string Text(double value) => value.ToString("0.#####", CultureInfo.InvariantCulture);

    public static void Element(StringBuilder into, string tag, IEnumerable<KeyValuePair<string, string>> attributes, string inner = "")
    {
        into.Append('<').Append(tag);
        foreach (var (name, value) in attributes)
            into.Append(' ').Append(name).Append("=\"").Append(value.Replace("&", "&amp;").Replace("\"", "&quot;").Replace("<", "&lt;")).Append('"');
        if (inner == "") into.Append("/>");
        else into.Append('>').Append(inner).Append("</").Append(tag).Append('>');
    }

    /// <summary>A closed outline of cubic curves through every third point.</summary>
    public static string Curve(List<(double X, double Y)> points)
    {
        var text = new StringBuilder().Append('M').Append(Text(points[0].X)).Append(',').Append(Text(points[0].Y));
        for (var i = 1; i < points.Count - 2; i += 3)
        {
            text.Append(" C");
            for (var k = i; k < i + 3; k++) text.Append(Text(points[k].X)).Append(',').Append(Text(points[k].Y)).Append(' ');
        }
        return text.Append('Z').ToString();
    }
}
