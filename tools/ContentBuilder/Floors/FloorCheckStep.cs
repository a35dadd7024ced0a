using System.Text;
using Wickward.Engine;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>Tells which floors cannot be played, and what of them does not fit the things that they use.</summary>
sealed class FloorCheckStep : IStep
{
    /// <summary>Raise it when a rule of the check changes: an unchanged floor with unchanged things is not judged again.</summary>
    const int Rules = 10;

    public string Name => "playable floors";

    public void Run(Build build)
    {
        var kinds = ThingKinds.Read();
        var floors = new List<(string File, FloorFile Floor)>();
        foreach (var file in FloorStep.Find(build))
        {
            var floor = FloorFile.Load(Path.GetFileNameWithoutExtension(file));
            floors.Add((file, floor));
            CheckStep.Tell(build, file, floor.Key + ".json", FloorBuilder.Check(floor));
            if (floor.Music is { } music && !Music.Names.Contains(music)) build.Error(file, "music", $"there is no music '{music}'{Spelling.Hint(music, Music.Names)}");
        }
        Parallel.ForEach(floors, entry =>
        {
            var (file, floor) = entry;
            var findings = build.Cached("floor", Rules, [Encoding.UTF8.GetBytes(floor.Key), File.ReadAllBytes(file), Encoding.UTF8.GetBytes(kinds.Describe(floor))], target =>
                File.WriteAllLines(target, Judge(floor, kinds)));
            foreach (var line in File.ReadLines(findings))
                if (line.StartsWith("WRONG ", StringComparison.Ordinal)) build.Error(file, "", line[6..]);
        });
    }

    static IEnumerable<string> Judge(FloorFile floor, ThingKinds kinds)
    {
        var check = FloorCheck.Run(floor, kinds);
        return check.Wrong.Select(text => "WRONG " + text).Concat(check.Hints.Select(text => "hint " + text)).Concat(check.Facts.Select(text => "fact " + text));
    }
}
