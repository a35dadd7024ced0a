namespace Wickward.Game.Tests;

/// <summary>What the older rooms put in the hero's way, beside the creatures themselves.</summary>
public class OldRoomTests : HeroRoom
{
    const string Lamp = "old-undead-wanderer";

    [Fact]
    public void AWaveWaitsForItsKeyAndSendsTheNextWhenNobodyIsLeft()
    {
        Room("#  @                  #", $$"""
            {"use": "old-trigger-monster", "at": [10, 2], "m_key": "come", "m_nextWaveKey": "gone", "m_monsters": ["@a", "@b", "@c"]},
            {"use": "{{Lamp}}", "name": "a", "at": [8, 2]}, {"use": "{{Lamp}}", "name": "b", "at": [12, 2]}, {"use": "{{Lamp}}", "name": "c", "at": [16, 2]}
            """);
        var sent = 0;
        GameController.ListenFor("gone", (_, _) => sent++);
        var floor = Scene.First<FloorView>()!;
        STObjectMonster[] lamps = [.. "abc".Select(name => floor.Named(name.ToString())!.Need<STObjectMonster>())];
        Frames(30);
        Assert.DoesNotContain(lamps, lamp => lamp.Object.ActiveInTree);

        GameController.DoTrigger("come", true, null);
        Frames(30);
        Assert.DoesNotContain(lamps, lamp => lamp.startBehaviour);
        Frames(60);
        Assert.All(lamps, lamp => Assert.True(lamp.startBehaviour));

        lamps[0].Perish();
        Scene.Destroy(lamps[1].Object);
        Frames(2);
        Assert.Equal(0, sent);
        lamps[2].OnHit(new() { physicalDamage = 9999, attacker = Hero.Object });
        Frames(300);
        Assert.Equal(1, sent);
        GameController.DoTrigger("come", true, null);
        Frames(10);
        Assert.Equal(1, sent);
    }

    [Fact]
    public void AParcelFliesBackWhenItIsStruckAndHurtsWhoSentIt()
    {
        Room("#  @                  #");
        var hits = 0;
        GameController.hitPlayerEvent += _ => hits++;
        var lamp = RoomMonster.Of(MonsterManager.Bring(Template.Load(Lamp), new(15, 2), Scene.First<FloorView>()!.Object))!;
        var parcel = Scene.Instantiate("old-bullet", lamp.Object.Parent!, new Vector2(13, 3)).Need<STEnemyBulletAttackable>();
        parcel.Init(-Vector2.UnitX, 6, new() { physicalDamage = 20, attacker = lamp.Object });
        Frames(30);
        var at = parcel.Object.Position.X;
        Assert.True(at < 11, "it does not come");
        var blow = new DamageDealerInfo { physicalDamage = 30, attacker = Hero.Object };
        parcel.OnHit(blow);
        Frames(10);
        Assert.Equal(30, blow.physicalDamage);
        Assert.Equal(at + 9 / 6f, parcel.Object.Position.X, 0.3f);
        parcel.OnHit(blow);
        Assert.True(FramesUntil(() => lamp.currentHP < lamp.MaxHP, 300), "nobody is hurt by it");
        Assert.Equal(0, hits);
    }

    [Fact]
    public void ABlastTakesEverybodyInItsCircleOnce()
    {
        Room("#  @                  #");
        var hits = 0;
        GameController.hitPlayerEvent += _ => hits++;
        var floor = Scene.First<FloorView>()!.Object;
        var near = RoomMonster.Of(MonsterManager.Bring(Template.Load(Lamp), new(6, 2), floor))!;
        var far = RoomMonster.Of(MonsterManager.Bring(Template.Load(Lamp), new(14, 2), floor))!;
        Frames(1);
        Scene.Instantiate("old-bomb", floor, new Vector2(4.5f, 3)).Need<STObjectBomb>().Init(20, 1);
        Frames(20);
        Assert.Equal((1, near.MaxHP - 20, far.MaxHP), (hits, near.currentHP, far.currentHP));
    }

    [Fact]
    public void APlaceIsShownOnceAndHeIsFreeAgain()
    {
        Room("#  @                  #", """{"use": "old-trigger-virtual-camera", "name": "show", "at": [8, 2], "zone": [7, 2, 2, 3]}""");
        var taken = new List<bool>();
        GameController.activeInputEvent += taken.Add;
        Hero.Object.Position = new(8, 2);
        Frames(60);
        Assert.Equal([false], taken);
        Assert.Equal(8, Camera.Live?.Object.Position.X);
        Frames(120);
        Assert.Equal([false, true], taken);
        Hero.Object.Position = new(4, 2);
        Frames(5);
        Hero.Object.Position = new(8, 2);
        Frames(60);
        Assert.Equal(2, taken.Count);
    }

    [Fact]
    public void WhoFallsWhileAPlaceIsShownGetsHisHandsBackWithHisLife()
    {
        Room("#  @                  #", """{"use": "old-trigger-virtual-camera", "at": [8, 2], "m_key": "look"}""");
        var taken = new List<bool>();
        GameController.activeInputEvent += taken.Add;
        GameController.DoTrigger("look", true, null);
        Frames(100);
        GameController.KillPlayer();
        Frames(100);
        Assert.Equal("player-camera", Camera.Live?.Object.Name);
        Assert.DoesNotContain(true, taken);
        GameController.Revive(1);
        Assert.True(taken[^1]);
    }

    [Fact]
    public void ADroppedParcelShakesTheFloorUnlessItIsSentBackUp()
    {
        Room("#  @                  #");
        var floor = Scene.First<FloorView>()!.Object;
        var parcel = Scene.Instantiate("old-parcel", floor, new Vector2(12, 8)).Need<STEnemyBulletAttackable>();
        Frames(10);
        parcel.OnHit(new() { physicalDamage = 10, attacker = Hero.Object });
        Frames(20);
        Assert.True(parcel.Object.Position.Y > 8);
        var hits = 0;
        GameController.hitPlayerEvent += _ => hits++;
        Scene.Instantiate("old-parcel", floor, Hero.Object.Position + new Vector2(1.5f, 5));
        Frames(120);
        Assert.Equal(1, hits);
    }

    /// <summary>A gold potion turns traps, boxes and shots in its circle to gold, but neither monsters nor things that the hero uses.</summary>
    [Fact]
    public void AGoldPotionTurnsWhatStandsInItsCircleIntoGold()
    {
        Room("#     @                     #", """
            {"use": "gold-potion", "at": [6.5, 3], "m_isFree": true}, {"use": "obj-box", "at": [9.5, 2], "name": "box"}, {"use": "box-tnt", "at": [11, 2], "name": "powder"},
            {"use": "scroll-trap", "at": [12.5, 5], "name": "notice"}, {"use": "crate", "at": [4.5, 2], "name": "crate"}, {"use": "obj-box", "at": [24.5, 2], "name": "far"}
            """);
        var floor = Scene.First<FloorView>()!;
        var guard = Put("w1-sword", new(13, 2));
        Scene.Instantiate("old-bullet", floor.Object, new Vector2(9, 6)).Need<STEnemyBulletAttackable>().Init(Vector2.UnitX, 0.1f, new());
        Frames(480);
        Assert.Equal("crate far", string.Join(' ', "box powder notice crate far".Split(' ').Where(name => floor.Named(name).IsAlive())));
        Assert.False(guard.isDead);
        Assert.Equal(45, ModuleBridge.GetLevelResource(ModuleBridge.ID_GOLD));
    }

    [Theory]
    [InlineData("blows", 8)]
    [InlineData("flag", 1)]
    [InlineData("walls", 0)]
    public void ATillOpensForPatienceForAGoodEyeOrForAMangle(string way, int blows)
    {
        Room("#  @             |         #", """{"use": "old-till", "at": [18.8, 2], "name": "till"}, {"use": "old-mangle", "at": [20.6, 2], "localNodes": [[0, 0], [-0.7, 0]], "keys": ["", "press"]}""");
        var till = Scene.First<ObjectTill>()!;
        Frames(60);
        Assert.False(till.isDead);
        for (var i = 0; i < blows; i++)
        {
            Assert.False(till.isDead);
            till.Object.Find(way == "flag" ? "flag/touch" : "side")!.Need<AttackHitTriggerHelper>().OnHit(new() { physicalDamage = 999, attacker = Hero.Object });
        }
        if (way == "walls") GameController.DoTrigger("press", true, null);
        Frames(300);
        Assert.True(till.isDead);
        Assert.Equal(60, ModuleBridge.GetLevelResource(ModuleBridge.ID_GOLD));
    }

    [Fact]
    public void TheLandlordFeelsWhatHisDeputyTakes()
    {
        Room("#  @                  #");
        FloorVisit.Open("level-w4-boss-1");
        Frames(10);
        var (landlord, deputy) = (Scene.First<BossBehavior>()!, Scene.First<STMonsterScarecrow>()!);
        GameController.BossAppear();
        Assert.True(FramesUntil(() => landlord.IsFighting && !IngameIntroduceObjectView.KeepsPeace, 900));
        var (his, most) = (landlord.currentHP, deputy.currentHP);
        deputy.OnHit(new() { physicalDamage = most + 500, attacker = Hero.Object });
        Assert.Equal((true, his - most), (deputy.isDead, landlord.currentHP));
    }

    [Fact]
    public void AnOldChestOpensForABlow()
    {
        Room("#  @                  #", """{"use": "obj-chest", "at": [5, 2], "coins": 8}""");
        Tap(GameAction.Attack);
        Frames(200);
        Assert.Equal(40, ModuleBridge.GetLevelResource(ModuleBridge.ID_GOLD));
    }
}
