namespace Wickward.Game.Tests;

/// <summary>Things on the hero's way that open, lift, throw and shoot, and things to be found.</summary>
public class WayTests : HeroRoom
{
    static void Hold(GameAction action, int frames)
    {
        Input.Press(action);
        Frames(frames);
        Input.Release(action);
    }

    /// <summary>Each of these doors stops a walking hero and opens to one action.</summary>
    [Theory]
    [InlineData("breakable-door", GameAction.Attack)]
    [InlineData("attack-trigger-door", GameAction.Attack)]
    [InlineData("energy-door", GameAction.Dash)]
    public void DoorsGiveWay(string door, GameAction key)
    {
        Room("#  @   d            #", $$"""{"use": "{{door}}", "at": "d"}""");
        Hold(GameAction.Right, 50);
        Assert.InRange(Place.X, 3, 7.3f);
        Frames(90);
        for (var i = 0; i < 3; i++)
        {
            Tap(key);
            Frames(40);
        }
        Hold(GameAction.Right, 60);
        Assert.True(Place.X > 9);
    }

    [Fact]
    public void ABottleOnTheFloorWaitsForWhoeverDrinksIt()
    {
        Room("#  @                #", """{"use": "loot-bottle-health", "at": [10.5, 2.6]}""");
        var most = ModuleBridge.playerMaxHp;
        Frames(60);
        Hold(GameAction.Right, 60);
        Assert.Equal(MathF.Round(most * 1.05f), MathF.Round(ModuleBridge.playerMaxHp));
        Assert.Null(Scene.First<LootIncreaseStatObject>());
    }

    [Fact]
    public void AWornChestPaysInRealCoins()
    {
        Room("#  @                #", """{"use": "obj-chest-break", "at": [6.5, 2], "m_force": [0, 8]}""");
        var before = ModuleBridge.GetLevelResource(ModuleBridge.ID_GOLD);
        Hold(GameAction.Right, 24);
        Frames(240);
        Assert.True(ModuleBridge.GetLevelResource(ModuleBridge.ID_GOLD) >= before + 30);
    }

    /// <summary>On every floor that has a golden ball, what it flies at can be struck: it falls or opens.</summary>
    [Fact]
    public void GoldenBallsHelp()
    {
        Room("#  @                #");
        foreach (var floor in FloorFile.Keys.ToArray())
        {
            if (FloorFile.Load(floor).Things.Find(static thing => thing.Use == "bullet-circular") is not { } ball) continue;
            FloorVisit.Open(floor);
            Frames(10);
            var target = Scene.First<FloorView>()!.Named(ball.Text("m_target")![1..])!;
            GameController.SetPlayerPos(true, new(ball.X, ball.Y - 1));
            Assert.True(FramesUntil(() => !target.IsAlive(), 300), floor);
        }
    }

    [Fact]
    public void APortholeShootsAtWhoeverIsNearUntilItIsStruck()
    {
        Room("#  @                #", """{"use": "obj-turret", "at": [5.5, 3]}""");
        var full = ModuleBridge.playerHp;
        Assert.True(FramesUntil(() => ModuleBridge.playerHp < full, 240));
        Scene.First<ObjectProximityTurret>()!.OnHit(new() { attacker = Hero.Object });
        Frames(60);
        var left = ModuleBridge.playerHp;
        Frames(160);
        Assert.Equal(left, ModuleBridge.playerHp);
        Assert.True(FramesUntil(() => ModuleBridge.playerHp < left, 240));
    }

    [Fact]
    public void ABounceLampThrowsWhoeverStrikesIt()
    {
        Room("#  @                #", """{"use": "obj-lamp-magic", "at": [4.8, 3]}""");
        Tap(GameAction.Attack);
        Assert.True(FramesUntil(() => Place.Y > 13, 90));
    }

    [Fact]
    public void ALampSwingsWhenBrushedAndGoesOutWhenStruck()
    {
        Room("#  @                #", """{"use": "obj-lamp", "at": [6.5, 4]}""");
        var lamp = Scene.First<ObjectBreakableLamp>()!;
        Input.Press(GameAction.Right);
        Assert.True(FramesUntil(() => lamp.Get<Skeleton>()!.Current()!.Clip == "jump", 40));
        Input.Release(GameAction.Right);
        Tap(GameAction.Attack);
        Assert.True(FramesUntil(() => !lamp.IsAlive(), 120));
    }

    [Theory]
    [InlineData("elevator-path")]
    [InlineData("old-elevator-path")]
    public void ALiftTakesTheHeroUpAndBack(string lift)
    {
        Room("#  @                #", $$"""{"use": "{{lift}}", "path": [[3.5, 2], [3.5, 7]], "m_key": "lift"}""");
        GameController.DoTrigger("lift", true, null);
        Frames(120);
        Assert.InRange(Place.Y, 6.8f, 7.2f);
        GameController.DoTrigger("lift", false, null);
        Frames(120);
        Assert.InRange(Place.Y, 1.9f, 2.2f);
    }

    [Fact]
    public void AChuteDropsNoMoreThanItMay()
    {
        Room("#  @                #", """{"use": "object-spawner", "at": [12.5, 8], "m_spawnDuration": 0.5, "m_maxAmount": 2}""");
        Frames(200);
        var chute = Scene.First<ObjectSpawner>()!;
        Assert.Equal(2, chute.SpawnedObjectList.Count);
        Scene.Destroy(chute.SpawnedObjectList[0]);
        Frames(80);
        Assert.Equal(2, chute.SpawnedObjectList.Count(o => o.IsAlive()));
    }

    /// <summary>Each bramble stands where the floor draws it: it hurts there, and a blow clears the way.</summary>
    [Fact]
    public void BramblesHurtUntilTheyAreCut()
    {
        Room("#  @   **           #");
        var full = ModuleBridge.playerHp;
        Hold(GameAction.Right, 40);
        Frames(90);
        var left = ModuleBridge.playerHp;
        Assert.True(left < full);
        GameController.SetPlayerPos(true, new(6.2f, 2));
        Hold(GameAction.Right, 1);
        Tap(GameAction.Attack);
        Frames(40);
        Hold(GameAction.Right, 60);
        Assert.True(Place.X > 9);
        Assert.Equal(left, ModuleBridge.playerHp);
    }

    [Fact]
    public void BramblesFallAsOftenAsTheyGrow()
    {
        Room("#  @      b         #", """{"use": "obj-thorn", "at": "b", "m_key": "grow"}""");
        var figure = Scene.First<ObjectThornChild>()!.Object.Need<Skeleton>();
        for (var i = 0; i < 2; i++)
        {
            GameController.DoTrigger("grow", false, null);
            Frames(90);
            Assert.Equal("idle2", figure.Current()!.Clip);
            GameController.DoTrigger("grow", true, null);
            Frames(90);
            Assert.Equal("idle", figure.Current()!.Clip);
        }
        // It grows again while it still falls.
        GameController.DoTrigger("grow", false, null);
        Frames(2);
        GameController.DoTrigger("grow", true, null);
        Frames(90);
        Assert.Equal("idle", figure.Current()!.Clip);
    }

    [Fact]
    public void BlastsRunAlongTheGround()
    {
        Room("#  @                #");
        var trail = Scene.Instantiate("deal-damage-trail", Scene.First<FloorView>()!.Object, new(12, 2)).Need<STObjectDealDamageTrail>();
        trail.UpdateDamage(7, trail.Object);
        trail.Init(10, -1);
        var full = ModuleBridge.playerHp;
        Frames(8);
        Assert.Equal(full, ModuleBridge.playerHp);
        Assert.True(FramesUntil(() => ModuleBridge.playerHp == full - 7, 40));
    }
}
