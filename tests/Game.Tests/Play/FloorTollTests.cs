using System.Globalization;

namespace Wickward.Game.Tests;

/// <summary>
/// What floors take from somebody who owns what he owns by then, casts what he has, and never dodges, dodges half, or nearly all.
/// FLOORS="" measures all of them, FLOORS=w2-combat some, FLOOR_SEEDS says how often each (3), FLOOR_FROM the first seed. The table is
/// floors.txt in the temporary folder: seconds, hits, lives and who struck, each for one time through. Bandages keep him on his feet.
/// hits.txt beside it tells the place and the moment of every hit.
/// <c>FLOORS=w2 dotnet test tests/Game.Tests --no-build --filter FloorTollTests</c>
/// </summary>
public sealed class FloorTollTests : GameWorld
{
    const int Longest = 60 * 200;

    static readonly string? s_measured = Environment.GetEnvironmentVariable("FLOORS");

    static int Number(string name, int usual) => int.Parse(Environment.GetEnvironmentVariable(name) ?? $"{usual}", CultureInfo.InvariantCulture);

    [Fact]
    public void AreToldInATable()
    {
        if (s_measured == null) return;
        var memory = new Dictionary<string, List<Lookout.Danger>>();
        var (from, seeds) = (Number("FLOOR_FROM", 1), Number("FLOOR_SEEDS", 3));
        foreach (var (floor, way) in FloorRunTests.s_ways.Concat(FarFloorTests.Ways).Where(static floor => floor.Key.Contains(s_measured, StringComparison.Ordinal)))
        {
            Play(floor, way, 100, 1, memory, []);
            foreach (var skill in new[] { 0, 0.5f, 0.95f })
            {
                var strikers = new List<string>();
                var times = Enumerable.Range(from, seeds).Select(seed => Play(floor, way, seed, skill, memory, strikers)).ToArray();
                var who = strikers.CountBy(static name => name).OrderByDescending(static one => one.Value).Select(one => string.Create(CultureInfo.InvariantCulture, $"{one.Key} {(float)one.Value / seeds:0.#}"));
                var line = string.Create(CultureInfo.InvariantCulture, $"{floor,-18} {skill:0.00}  {times.Average(static time => time.Seconds),4:0} s  hits {(float)strikers.Count / seeds,4:0.0}  lives {times.Average(static time => time.Lives):0.00}  {string.Concat(times.Select(static time => time.Stuck))}{string.Join(", ", who)}\n");
                File.AppendAllText(Path.Combine(Path.GetTempPath(), "floors.txt"), line);
            }
        }
    }

    static (float Seconds, float Lives, string Stuck) Play(string floor, string way, int seed, float skill, Dictionary<string, List<Lookout.Danger>> memory, List<string> strikers)
    {
        GameLoop.Reset();
        TimeScaleArbiter.ClearAll();
        Open("home", seed, "");
        GrownHero.BeforeFirstWinOf((floor["level-w".Length] - '1') * 2);
        FloorVisit.Open(floor);
        Frames(10);
        var lookout = new Lookout(skill, memory);
        var (frame, lives) = (0, 0f);
        GameController.hitPlayerEvent += hit =>
        {
            strikers.Add(WholeRunTests.NameOf(hit.attacker));
            var (at, foe) = (RLPlayerController.Current!.Object.Position, hit.attacker?.GetInParents<EnemyBehaviour>()?.Object);
            var (off, clip) = (foe == null ? default : foe.Position - at, foe?.GetInChildren<Skeleton>()?.Current()?.Clip);
            File.AppendAllText(Path.Combine(Path.GetTempPath(), "hits.txt"), string.Create(CultureInfo.InvariantCulture, $"{floor} {skill:0.00} {seed} {frame / 60f,5:0.0} s  {at.X,5:0.0},{at.Y,4:0.0}  {strikers[^1]} {hit.attacker?.Name} {clip} {off.X:0.0},{off.Y:0.0}\n"));
            lookout.Struck();
        };
        var done = false;
        GameController.finishEvent += () => done = true;
        var player = new FloorPlayer(FloorPlayer.Way(way)) { Lookout = lookout, GoesAllOut = true };
        for (; frame < Longest && !done; frame++)
        {
            if (!Declines()) player.Step();
            Frames();
            lives += 1 - ModuleBridge.playerHp / ModuleBridge.playerMaxHp;
            ModuleBridge.UpdateHP(10_000);
        }
        return (frame / 60f, lives, done ? "" : string.Create(CultureInfo.InvariantCulture, $"stuck at {RLPlayerController.Current!.Object.Position.X:0.0},{RLPlayerController.Current!.Object.Position.Y:0.0}  "));
    }
}
