using System.Numerics;
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using Wickward.Engine;

namespace Wickward.Game.Benchmarks;

/// <summary>One frame of the real game at its fullest: twelve monsters round the hero, two of them commanders, and sixty shots in the air.</summary>
[MemoryDiagnoser, SimpleJob(RunStrategy.Throughput, launchCount: 1, warmupCount: 5, iterationCount: 8)]
public class FightingFloor
{
    [GlobalSetup]
    public void Fill()
    {
        GameHost.StartHeadless(new WickwardGame(), new StartOptions { Scene = "level-w1-combat-1@24,4", Seed = 1 });
        GameLoop.Frame(1 / 60f);
        var floor = Scene.First<FloorView>()!.Object;
        for (var i = 0; i < 12; i++)
        {
            var monster = Scene.Instantiate(i % 3 == 2 ? "w1-soldier" : "w1-sword", floor, new(20 + i, 4)).Need<MonsterController>();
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
