using System.Numerics;
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using Wickward.Engine;

namespace Wickward.Game.Benchmarks;

/// <summary>A frame of the real game at its fullest: fifteen monsters round the hero, two of them commanders, and sixty shots in the air.</summary>
[MemoryDiagnoser, SimpleJob(RunStrategy.Throughput, launchCount: 1, warmupCount: 5, iterationCount: 8)]
public class FightingFloor
{
    static readonly string[] s_guards = ["w1-sword", "w1-sword", "w1-soldier"], s_mixed =
        ["w1-sword", "w1-blade", "w1-flamelock", "w1-orb", "w1-plinky", "w1-scout", "w2-lightning", "w2-hammer", "w2-lamp", "w2-cannon", "w3-ice", "w3-shield", "w3-wisp", "w4-crossbow", "w4-slug"],
        s_older = ["old-bone-fly", "old-bone-pig", "old-dark-bat", "old-flame-dragon", "old-flame-golem", "old-flame-skull", "old-forest-worm", "old-kagoru-parent", "old-rock-worm", "old-scarecrow", "old-scorpion", "old-soul-creep", "old-sporespike", "old-staffens", "old-undead-wanderer"];

    public enum Crowd { Guards, Mixed, Older }
    [Params(Crowd.Guards, Crowd.Mixed, Crowd.Older)] public Crowd Who { get; set; }

    [GlobalSetup]
    public void Fill()
    {
        GameHost.StartHeadless(new WickwardGame(), new StartOptions { Scene = "level-w1-combat-1@24,4", Seed = 1, Have = "research-2" });
        GameLoop.Frame(1 / 60f);
        var floor = Scene.First<FloorView>()!.Object;
        var species = Who switch { Crowd.Guards => s_guards, Crowd.Mixed => s_mixed, _ => s_older };
        for (var i = 0; i < 15; i++)
        {
            var monster = Scene.Instantiate(species[i % species.Length], floor, new(20 + i, 4)).Get<MonsterController>();
            // Monsters of the old rooms have no ranks.
            if (monster == null) continue;
            monster.UpdateTier(i < 2 ? 2 : 0, i < 2);
            monster.Init();
        }
        for (var i = 0; i < 60; i++)
        {
            var shot = Scene.Instantiate("enemy-fireball", floor, new(24 + i % 20, 9 + i / 20)).Need<EnemyProjectile>();
            shot.LifetimeConfig(false, 0);
            shot.Init(Vector2.UnitX, 0.01f);
        }
        for (var i = 0; i < 600; i++) Frame();
    }

    [Benchmark]
    public void Frame()
    {
        ModuleBridge.UpdateHP(100);
        GameLoop.Frame(1 / 60f);
    }
}
