using System.Globalization;
using System.Text.RegularExpressions;

namespace Wickward.ContentBuilder;

/// <summary>Everything that can stand on a floor: its names, and whose pictures have their origin in the middle.</summary>
sealed partial class FloorPictures
{
    readonly HashSet<string> m_names;
    readonly SortedSet<string> m_floating = new(StringComparer.Ordinal);

    public IReadOnlyCollection<string> Names => m_names;
    public IReadOnlyCollection<string> Floating => m_floating;
    public bool Knows(string name) => m_names.Contains(name);
    public bool Floats(string name) => m_floating.Contains(name);

    [GeneratedRegex("viewBox=\"([^\"]+)\"")]
    private static partial Regex View();
    [GeneratedRegex("<g id=\"(\\w+)\"")]
    private static partial Regex Group();
    [GeneratedRegex("\"(?:use|data)\": \"([^\"]+)\"")]
    private static partial Regex Picture();

    public FloorPictures(params string[] names) => m_names = [.. FloorWords.Plain, "coin", "spikes", .. names];

    public static FloorPictures Read(Build build)
    {
        var pictures = new FloorPictures();
        foreach (var folder in (string[])["Monsters", "Bosses", "LevelObjects", "OlderMode", "Map"])
            foreach (var file in build.Files("*.svg", folder)) pictures.Add(file, figure: folder is "Monsters" or "Bosses");
        foreach (var file in build.Files("level.svg", "Art/props"))
            foreach (Match group in Group().Matches(File.ReadAllText(file))) pictures.m_names.Add(group.Groups[1].Value);
        pictures.AddSharing([.. build.Files("*.template.json", "LevelObjects"), .. build.Files("*.template.json", "Loot")]);
        return pictures;
    }

    /// <summary>Some things share a picture: bottles, orbs. They float where it does.</summary>
    void AddSharing(string[] templates)
    {
        var shared = new Dictionary<string, string>();
        foreach (var file in templates)
        {
            var name = Path.GetFileName(file).Split('.')[0];
            if (m_names.Add(name) && Picture().Match(File.ReadAllText(file)) is { Success: true } picture) shared[name] = picture.Groups[1].Value;
        }
        foreach (var name in shared.Keys)
        {
            var picture = name;
            while (shared.TryGetValue(picture, out var next)) picture = next;
            if (m_floating.Contains(picture)) m_floating.Add(name);
        }
    }

    void Add(string file, bool figure)
    {
        var name = Path.GetFileNameWithoutExtension(file);
        m_names.Add(name);
        if (!figure && FloorWords.Surfaces().IsMatch(name)) return;
        var view = View().Match(File.ReadAllText(file));
        if (!view.Success) return;
        var box = view.Groups[1].Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(n => float.Parse(n, CultureInfo.InvariantCulture)).ToArray();
        if (Math.Abs(box[1] / box[3] + 0.5f) < 0.2f) m_floating.Add(name);
    }
}
