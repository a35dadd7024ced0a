using System.Globalization;

namespace Wickward.Engine;

/// <summary>The names and sizes of all built content, so that a damaged or unfinished copy of the game is told before it starts.</summary>
public static class ContentList
{
    const string Name = "files";

    public static void Write(string folder, IEnumerable<string> names) =>
        File.WriteAllLines(Path.Combine(folder, Name), names.Order(StringComparer.Ordinal).Select(name =>
            string.Create(CultureInfo.InvariantCulture, $"{new FileInfo(Path.Combine(folder, name)).Length} {name}")));

    /// <summary>What is wrong with the content in the folder; null when everything is there.</summary>
    public static string? WhyNot(string folder)
    {
        var list = Path.Combine(folder, Name);
        if (!File.Exists(list)) return $"The game's content is missing in {folder}.";
        foreach (var line in File.ReadLines(list))
        {
            var blank = line.IndexOf(' ');
            var file = new FileInfo(Path.Combine(folder, line[(blank + 1)..]));
            if (blank < 0 || !file.Exists) return $"A file of the game is missing: {file.FullName}";
            if (file.Length.ToString(CultureInfo.InvariantCulture) != line[..blank]) return $"A file of the game is damaged: {file.FullName}";
        }
        return null;
    }
}
