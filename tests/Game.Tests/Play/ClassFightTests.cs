using System.Globalization;

namespace Wickward.Game.Tests;

/// <summary>
/// Each class wins its way through a floor. With FIGHTERS this tells what anybody's fights are like: words of --have for each, as in
/// "class-0 class-2,relic-soul-leech"; FIGHT_PLACES (floors), FIGHT_SEEDS and FIGHT_RUNS (played before) may go with it. The table lands
/// in class-fights.txt in the temporary folder, or where FIGHT_FILE says.
/// </summary>
public sealed class ClassFightTests : GameWorld
{
    const int Longest = 60 * 180;

    static readonly bool s_measures = Environment.GetEnvironmentVariable("FIGHTERS") != null;

    static string Wish(string name, string usual) => Environment.GetEnvironmentVariable(name) ?? usual;

    [Fact]
    public void AreWonByEveryClass()
    {
        var (seeds, runs) = (int.Parse(Wish("FIGHT_SEEDS", "1"), CultureInfo.InvariantCulture), int.Parse(Wish("FIGHT_RUNS", "0"), CultureInfo.InvariantCulture));
        foreach (var fighter in Wish("FIGHTERS", "class-0 class-1 class-2 class-3 class-4").Split(' '))
            foreach (var place in Wish("FIGHT_PLACES", "level-w1-combat-0").Split(' '))
            {
                var sum = new Fight();
                for (var seed = 1; seed <= seeds; seed++) sum += Play(fighter, place, seed, runs);
                if (s_measures) File.AppendAllText(Path.Combine(Path.GetTempPath(), Wish("FIGHT_FILE", "class-fights.txt")), $"{fighter}\t{place}\t{sum.Tell(seeds)}\n");
                else Assert.True(sum.Stuck == 0, $"{fighter} in {place}: {sum.Tell(seeds)}");
            }
    }

    static Fight Play(string fighter, string place, int seed, int runs)
    {
        GameLoop.Reset();
        TimeScaleArbiter.ClearAll();
        Open("home", seed);
        if (runs > 0) Grow(runs);
        // What he grew up with has come by now.
        StartGifts.Want(fighter);
        SceneNames.Open(place);
        Chance.Seed(seed);
        Frames(10 + seed * 13 % 60);
        var fight = new Fight();
        var over = false;
        GameController.finishEvent += () => over = true;
        GameController.bossDefeatedEvent += () => over = true;
        GameController.hitPlayerEvent += _ => fight.Hits++;
        var way = FloorRunTests.s_ways.GetValueOrDefault(place) ?? FarFloorTests.Ways[place];
        var player = new FloorPlayer(FloorPlayer.Way(way)) { GoesAllOut = true };
        var lives = new Dictionary<EnemyBehaviour, float>();
        for (; fight.Frames < Longest && !over; fight.Frames++)
        {
            var before = ModuleBridge.playerHp;
            if (!Declines()) player.Step();
            Frames();
            if (player.Enemy != null && before > 0) fight.Busy++;
            // Whoever has fallen here comes back whole, with a life less. What a relic gives back is his.
            var (now, most) = (ModuleBridge.playerHp, ModuleBridge.playerMaxHp);
            if (before <= 0 && now > 0.9f * most) fight.Lost++;
            fight.Damage += Hurt(lives);
        }
        fight.Lost += 1 - ModuleBridge.playerHp / (float)ModuleBridge.playerMaxHp;
        if (!over) fight.Stuck++;
        return fight;
    }

    /// <summary>Whatever he bought went into the weapon that he holds.</summary>
    static void Grow(int runs)
    {
        GrownHero.After(runs);
        var best = EquipmentBridge.GetSlotData(0);
        foreach (var piece in EquipmentBridge.GetEquipmentPool().DistinctBy(static piece => piece.weaponType))
        {
            EquipmentBridge.GetSlotData(piece.weaponType).level = best.level;
            EquipmentBridge.UpdateEquipment(piece.id, piece.weaponType, best.rarityId);
        }
    }

    static float Hurt(Dictionary<EnemyBehaviour, float> lives)
    {
        var (monsters, sum) = (Scratch<EnemyBehaviour>.Take(), 0f);
        Scene.All(monsters);
        foreach (var monster in monsters)
        {
            var life = Math.Max(monster.currentHP, 0);
            if (lives.TryGetValue(monster, out var before)) sum += Math.Max(before - life, 0);
            lives[monster] = life;
        }
        Scratch<EnemyBehaviour>.Give(monsters);
        return sum;
    }

    struct Fight
    {
        public int Frames, Busy, Hits, Stuck;
        public float Lost, Damage;

        public static Fight operator +(Fight a, Fight b) =>
            new() { Frames = a.Frames + b.Frames, Busy = a.Busy + b.Busy, Hits = a.Hits + b.Hits, Stuck = a.Stuck + b.Stuck, Lost = a.Lost + b.Lost, Damage = a.Damage + b.Damage };

        public readonly string Tell(int times) => string.Create(CultureInfo.InvariantCulture,
            $"{Frames / 60f / times:0} s\t{Busy / 60f / times:0} s fighting\t{Damage / Busy * 60:0} damage/s\t{(float)Hits / times:0.0} hits\t{Lost / times:0.00} lives{(Stuck > 0 ? $"\t{Stuck} stuck" : "")}");
    }
}
