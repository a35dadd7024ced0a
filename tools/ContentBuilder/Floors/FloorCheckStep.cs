using System.Text;
using Wickward.Engine;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>Reports floors that cannot be played, and fields in them that do not fit the things that they use.</summary>
sealed class FloorCheckStep : IStep
{
    /// <summary>Version of the rules, to be raised when one changes: an unchanged floor with unchanged things is not checked again.</summary>
    const int Rules = 12;

    public string Name => "playable floors";

    public void Run(Build build)
    {
        build.Stop();
        var kinds = ThingKinds.Read();
        var floors = new List<(string File, FloorFile Floor)>();
        foreach (var file in FloorStep.Find(build))
        {
            var floor = FloorFile.Load(Path.GetFileNameWithoutExtension(file));
            floors.Add((file, floor));
            CheckStep.Tell(build, file, floor.Key + ".json", FloorBuilder.Check(floor));
        }
        Parallel.ForEach(floors, entry =>
        {
            var (file, floor) = entry;
            var findings = build.Cached("floor", Rules, [Encoding.UTF8.GetBytes(floor.Key), File.ReadAllBytes(file), Encoding.UTF8.GetBytes(kinds.Describe(floor))], target =>
                File.WriteAllLines(target, Judge(floor, kinds)));
            foreach (var line in File.ReadLines(findings))
                if (line.StartsWith("WRONG ", StringComparison.Ordinal)) build.Error(file, "", line[6..]);
        });
        TellWhatIsNowhere(build, floors.ConvertAll(static entry => entry.Floor));
    }

    /// <summary>Lists things that are only in test rooms, so that no player meets them. Those that other data names (loot, shots, parts) are left out.</summary>
    static void TellWhatIsNowhere(Build build, List<FloorFile> floors)
    {
        var shown = floors.ToLookup(static floor => floor.Key.StartsWith("level-w0-test-", StringComparison.Ordinal), static floor => floor.Things.SelectMany(static thing => thing.Pool?.Keys ?? [thing.Use]));
        var nowhere = shown[true].SelectMany(static names => names).Except(shown[false].SelectMany(static names => names)).ToHashSet();
        foreach (var file in build.Files("*.json"))
        {
            if (nowhere.Count == 0) return;
            var (name, text) = (Path.GetFileName(file), File.ReadAllText(file));
            if (!name.StartsWith("level-", StringComparison.Ordinal)) nowhere.RemoveWhere(thing => !name.StartsWith(thing + ".", StringComparison.Ordinal) && text.Contains($"\"{thing}\"", StringComparison.Ordinal));
        }
        if (nowhere.Count > 0) Console.WriteLine($"  on no floor of the game: {string.Join(", ", nowhere.Order(StringComparer.Ordinal))}");
    }

    static IEnumerable<string> Judge(FloorFile floor, ThingKinds kinds)
    {
        var check = FloorCheck.Run(floor, kinds);
        return check.Wrong.Select(text => "WRONG " + text).Concat(check.Hints.Select(text => "hint " + text)).Concat(check.Facts.Select(text => "fact " + text));
    }
}
