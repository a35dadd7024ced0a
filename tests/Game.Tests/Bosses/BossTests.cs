namespace Wickward.Game.Tests;

/// <summary>However a boss ends, the fight is over: once, with nothing left that hurts.</summary>
public sealed class BossTests : GameWorld
{
    const int Second = 60;

    [Theory]
    [InlineData("boss-lighthouse")]
    [InlineData("boss-ram")]
    [InlineData("boss-stoker")]
    [InlineData("boss-grinder")]
    [InlineData("boss-buoys")]
    [InlineData("boss-barometer")]
    [InlineData("boss-balloon")]
    [InlineData("boss-landlord")]
    public void DiesInTheMiddleOfAnything(string name)
    {
        var random = new Random(name.Length);
        for (var phase = 1; phase <= 3; phase++)
        {
            GameLoop.Reset();
            TimeScaleArbiter.ClearAll();
            Open($"fight/{name}-{phase}", phase);
            Assert.True(FramesUntil(() => Scene.First<BossBehavior>() != null));
            MapRunnerModel.Visit(0, LevelType.Boss);
            var (defeated, opened) = (0, 0);
            GameController.bossDefeatedEvent += () => defeated++;
            GameController.ListenFor("level-reward", (_, _) => opened++);
            for (var left = random.Next(3 * Second, 16 * Second); left > 0; left -= Second / 4)
            {
                Frames(Second / 4);
                ModuleBridge.UpdateHP(1000);
            }
            var boss = Scene.First<BossBehavior>()!;
            Kill(boss);
            Frames(Second / 2);
            ModuleBridge.UpdateHP(1000);
            var health = ModuleBridge.playerHp;
            boss.OnHit(new() { physicalDamage = 100 });
            Frames(7 * Second);
            Assert.Equal((1, 1, health), (defeated, opened, ModuleBridge.playerHp));
            Assert.Null(Scene.First<BossBehavior>());
            Assert.Null(Scene.First<EnemyProjectile>());
        }
    }

    /// <summary>Whoever is changing his looks cannot be struck.</summary>
    static void Kill(BossBehavior boss) => Assert.True(FramesUntil(() =>
    {
        boss.OnHit(new() { physicalDamage = boss.currentHP + 1 });
        return boss.isDead;
    }), "nothing kills him");

    /// <summary>However hard the blow, the Stoker shows everything he knows; behind his plates none counts.</summary>
    [Fact]
    public void TheStokerStopsAtEachChange()
    {
        Open("fight/boss-stoker", 1);
        Assert.True(FramesUntil(() => Scene.First<BossBehavior>() is { IsFighting: true }));
        var boss = Scene.First<BossBehavior>()!;
        var blow = new DamageDealerInfo { physicalDamage = boss.MaxHP / 2 };
        foreach (var share in new[] { 0.9f, 0.8f, 0.6f })
        {
            boss.OnHit(blow);
            Assert.Equal((int)(share * boss.MaxHP), boss.currentHP);
            Frames(2 * Second);
            boss.OnHit(blow);
            Assert.Equal((int)(share * boss.MaxHP), boss.currentHP);
            Frames(2 * Second);
        }
        boss.OnHit(new() { physicalDamage = boss.MaxHP });
        Assert.True(boss.isDead);
    }

    [Fact]
    public void OfTwoTheLastOneOpensTheWay()
    {
        Open("level-w3-boss-0", 1);
        var opened = 0;
        GameController.ListenFor("level-reward", (_, _) => opened++);
        GameController.BossAppear();
        Frames(4 * Second);
        var twins = new List<BossBehavior>();
        Scene.All(twins);
        Assert.Equal(2, twins.Count);
        Kill(twins[0]);
        Frames(Second);
        Assert.Equal(0, opened);
        Kill(twins[1]);
        Frames(7 * Second);
        Assert.Equal(1, opened);
    }
}
