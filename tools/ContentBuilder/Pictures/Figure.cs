using System.Xml.Linq;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>A part of a drawing with all that the figure and its skins say about it.</summary>
sealed class FigurePart(string name)
{
    public string Name { get; } = name;
    public Dictionary<string, string> Data { get; set; } = [];
    /// <summary>Shapes of the part; null for a copy that looks like its original.</summary>
    public List<XElement>? Shapes { get; set; }
    /// <summary>The skin whose drawing is shown; empty for the figure's own.</summary>
    public string DrawnBy { get; set; } = "";

    public string? this[string key] => Data.GetValueOrDefault(key);
    public bool IsDrawn => Shapes != null && Shapes.Any(s => s.Attribute("data-area") == null);
}

/// <summary>A drawing put together: the parts in the order of the file, changed by the skins it wears, with copies filled in.</summary>
sealed class Figure
{
    static readonly double[] s_defaultShift = [-1.5, 2.2];

    readonly ArtFile m_file;
    readonly Problems m_problems;
    readonly List<Dictionary<string, string>> m_tones = [];

    public Dictionary<string, FigurePart> Parts { get; } = [];
    public double[] Shift { get; }

    public Figure(ArtFile file, IReadOnlyList<SkinSource> skins, Problems problems)
    {
        m_file = file;
        m_problems = problems;
        Shift = file.Root.Attribute("data-shift") is { } shift ? Svg.Numbers(shift.Value) : s_defaultShift;
        foreach (var group in file.Groups)
            if (group.Attribute("data-skin") == null) Add((string?)group.Attribute("id") ?? "", group, "");
        foreach (var skin in skins)
            foreach (var group in skin.Groups)
            {
                m_tones.Add(Pairs((string?)group.Attribute("data-tones")));
                foreach (var part in group.Elements())
                    Add(((string?)part.Attribute("id") ?? "").Split('.', 2)[^1], part, skin.Name);
            }
        // Copies come last, so that they also copy what skins have changed.
        foreach (var name in Parts.Keys.ToArray())
            if (Parts[name]["copy"] is { } original) Parts[name] = Copy(Parts[name], original);
    }

    void Add(string name, XElement group, string skin)
    {
        if (name == "") m_problems.Add(m_file.Place, "", "a <g> without id");
        var part = Parts.GetValueOrDefault(name) ?? (Parts[name] = new(name));
        foreach (var attribute in group.Attributes())
            if (attribute.Name.LocalName.StartsWith("data-", StringComparison.Ordinal)) part.Data[attribute.Name.LocalName[5..]] = attribute.Value;
        var copies = group.Attribute("data-copy") != null && !group.HasElements;
        part.Shapes = copies ? null : [.. group.Elements()];
        part.DrawnBy = skin;
    }

    FigurePart Copy(FigurePart part, string original)
    {
        if (!Parts.TryGetValue(original, out var source))
        {
            m_problems.Add(m_file.Place, part.Name, $"copies '{original}', which is no part{Spelling.Hint(original, Parts.Keys)}");
            return part;
        }
        var data = new Dictionary<string, string>(source.Data);
        if (data.TryGetValue("parent", out var parent)) data["parent"] = parent.Replace("_front", "_back");
        foreach (var (key, value) in part.Data) data[key] = value;
        return new(part.Name) { Data = data, Shapes = part.Shapes ?? source.Shapes, DrawnBy = part.Shapes == null ? source.DrawnBy : part.DrawnBy };
    }

    /// <summary>A single part as plain SVG: definitions and body. Equal text means an equal picture.</summary>
    public (string Defs, string Body) Draw(FigurePart part, Palette palette)
    {
        List<Dictionary<string, string>> swaps = [Pairs(part["tones"]), .. m_tones];
        var paint = new Paint(palette, new(m_file.Place, part.Name, swaps, Svg.Value(part["dim"])), m_problems);
        foreach (var shape in part.Shapes ?? []) paint.Add(shape, Shift);
        return (paint.Defs, paint.Body);
    }

    static Dictionary<string, string> Pairs(string? text)
    {
        var pairs = new Dictionary<string, string>();
        foreach (var pair in (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = pair.Split(':');
            pairs[parts[0]] = parts[^1];
        }
        return pairs;
    }
}

/// <summary>A skin as found in the sources, where it may consist of several groups.</summary>
sealed record SkinSource(string Name, ArtFile File, List<XElement> Groups)
{
    public bool HasTones => Groups.Any(g => g.Attribute("data-tones") != null);

    /// <summary>All skins of a figure: its own, then those of the files it names.</summary>
    public static List<SkinSource> Of(ArtFile file, Func<string, ArtFile?> find, Problems problems)
    {
        var skins = new List<SkinSource>();
        List<ArtFile> files = [file];
        foreach (var name in file.MoreSkins)
            if (find(name) is { } more) files.Add(more);
            else problems.Add(file.Place, "data-skins", $"no file '{name}.svg'");
        foreach (var source in files)
            foreach (var group in source.Groups)
            {
                if ((string?)group.Attribute("data-skin") is not { } name) continue;
                if (skins.Find(s => s.Name == name) is { } known) known.Groups.Add(group);
                else skins.Add(new(name, source, [group]));
            }
        return skins;
    }
}
