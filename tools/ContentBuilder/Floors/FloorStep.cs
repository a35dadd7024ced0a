using System.Text;
using System.Text.Json;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>Hands the floors to the game and tells which cannot be played. An unchanged floor is not checked again.</summary>
sealed class FloorStep : IStep
{
    /// <summary>Raise it when a rule of the check or of the format changes.</summary>
    const int Rules = 3;

    public string Name => "floors";

    public void Run(Build build)
    {
        var pictures = FloorPictures.Read(build);
        var floating = JsonSerializer.SerializeToUtf8Bytes(pictures.Floating);
        build.Write("floors/floating.json", floating);
        var names = Encoding.UTF8.GetBytes(string.Join('\n', pictures.Names.Order(StringComparer.Ordinal)));
        Parallel.ForEach(build.Files("level-*.json", "Map/Floors"), file =>
        {
            var bytes = File.ReadAllBytes(file);
            var key = Path.GetFileNameWithoutExtension(file);
            build.Write($"floors/{key}.json", bytes);
            var findings = build.Cached("floor", Rules, [Encoding.UTF8.GetBytes(key), bytes, floating, names], target =>
                File.WriteAllLines(target, Check(key, bytes, pictures)));
            foreach (var line in File.ReadLines(findings))
                if (line.StartsWith("WRONG ", StringComparison.Ordinal)) build.Error(file, "", line[6..]);
        });
    }

    static IEnumerable<string> Check(string key, byte[] bytes, FloorPictures pictures)
    {
        var check = FloorCheck.Run(FloorReader.Read(key, bytes, pictures.Floats), pictures);
        return check.Wrong.Select(text => "WRONG " + text).Concat(check.Hints.Select(text => "hint " + text)).Concat(check.Facts.Select(text => "fact " + text));
    }
}
