namespace Wickward.Player;

/// <summary>Single runs of every stage, by somebody who owns what one owns by then.</summary>
sealed class GrownRuns : Mode
{
    const int Stages = 8;

    public override string Name => "runs";
    public override string About => "whole runs of each stage (1-1 ... 4-2) with what one owns by then";
    public override IEnumerable<string> Items(Options options) =>
        from skill in options.Skills from stage in Enumerable.Range(0, Stages) where options.Wants(RunTable.Name(stage)) from seed in Enumerable.Range(options.From, options.Seeds) select Text($"{skill}/{stage}/{seed}");

    public override bool Play(string item, Options options, Action<string> tell)
    {
        var words = Array.ConvertAll(item.Split('/'), static word => float.Parse(word, CultureInfo.InvariantCulture));
        var (skill, stage, seed) = (words[0], (int)words[1], (int)words[2]);
        var folder = options.Breaks ? Directory.CreateTempSubdirectory("player").FullName : null;
        try
        {
            Session.OpenAfresh("home", OneFloor.FarApart(seed), save: folder);
            if (options.After is { } runs) GrownHero.After(runs);
            else GrownHero.BeforeFirstWinOf(stage);
            StartGifts.Want(options.Have.FirstOrDefault());
            var outcome = new OneRun(skill, seed, folder).Play(stage);
            RunTable.Tell(tell, skill, seed, 1, stage, outcome);
            return !outcome.Floors.Exists(static floor => floor.Notes.StartsWith("stuck", StringComparison.Ordinal));
        }
        finally
        {
            Store.Open(null);
            if (folder != null) Directory.Delete(folder, recursive: true);
        }
    }

    public override void Sum(List<string> lines, Action<string> tell) => RunTable.Sum(lines, tell);
}
