namespace Wickward.Game.Tests;

/// <summary>What is special about clubs, daggers and the pieces that can do more than strike.</summary>
public sealed class PieceTests : WeaponRoom
{
    Target EnterWith(int piece, int rarity, float distance = 1.5f)
    {
        base.EnterWith(piece, rarity);
        return PutTarget(distance);
    }

    static int[] Damage(Target target, AttackType type) => [.. target.Hits.Where(h => h.hit.type == type).Select(h => h.hit.physicalDamage + h.hit.magicalDamage)];

    [Fact]
    public void ThreeCutsAndTheLastIsCritical()
    {
        var target = EnterWith(1031, 0);
        Tap(GameAction.Attack);
        Frames(60);
        Assert.Equal([false, false, true], target.Hits.Select(h => h.hit.isCritical));
        // One press in the recovery is one more round.
        Tap(GameAction.Attack);
        Frames(26);
        Tap(GameAction.Attack);
        Frames(80);
        Assert.Equal(9, target.Hits.Count);
    }

    [Fact]
    public void ASpinGoesOnUntilTheGroundEndsIt()
    {
        var target = EnterWith(1040, 0);
        Tap(GameAction.Jump);
        Frames(10);
        Tap(GameAction.Attack);
        while (!Flags.isGround)
        {
            Frames(1);
            target.Object.Position = Place + new Vector2(1.5f, 1);
        }
        Assert.InRange(target.Hits.Count, 2, 4);
        Assert.All(target.Hits, h => Assert.Equal((false, 0f), (h.hit.isCritical, h.hit.knockbackStrength)));
        var before = target.Hits.Count;
        Frames(70);
        // The last blow shoves.
        Assert.Equal(before + 1, target.Hits.Count);
        Assert.True(target.Hits[^1].hit.knockbackStrength > 0);
        Assert.Equal(RLPlayerState.Other, Flags.fsm!.State);
    }

    /// <summary>The Cornered Maul with less health, the Broadback Maul with more.</summary>
    [Theory]
    [InlineData(1040, 1, 118)]
    [InlineData(1040, 0.5f, 149)]
    [InlineData(1041, 1, 139)]
    public void HealthCountsForClubs(int piece, float health, int damage)
    {
        var target = EnterWith(piece, 0);
        GameModel.UpdateSpecificHp(GameModel.m_maxHP * health);
        Tap(GameAction.Attack);
        Frames(40);
        Assert.Equal(damage, Assert.Single(target.Hits).hit.physicalDamage);
    }

    /// <summary>Where the dash ends: pressed air, later lightning; along its way fire that burns on.</summary>
    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(3, 13, 12)]
    public void TheExpressSabreBringsItsWeather(int rarity, int atTheEnd, int onTheWay)
    {
        var target = EnterWith(1002, rarity, 9.5f);
        var halfway = PutTarget(5);
        Tap(GameAction.Dash);
        Frames(300);
        Assert.Equal(atTheEnd, Damage(target, AttackType.EquipmentPerk).Length);
        Assert.Equal(onTheWay, Damage(halfway, AttackType.EquipmentPerk).Length);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    public void TheFallingMaulPressesTheAir(int rarity, int shocks)
    {
        var target = EnterWith(1042, rarity);
        Tap(GameAction.Jump);
        Frames(120);
        // 150 % of the magic that the hero has with it, and 5.
        var shock = (int)MathF.Ceiling(ModuleBridge.GetCharacterMagicPower(ModuleBridge.GetCharacterIntelligent()) * 1.5f + 5);
        Assert.Equal(Enumerable.Repeat(shock, shocks), Damage(target, AttackType.EquipmentPerk));
    }

    [Fact]
    public void ThePatientEdgeChargesItself()
    {
        var target = EnterWith(1001, 3);
        Frames(300);
        Assert.False(ModuleBridge.IsPlayerHasStatusCharged());
        Frames(190);
        Tap(GameAction.Attack);
        Frames(30);
        var hit = Assert.Single(target.Hits).hit;
        Assert.True(hit.isCritical);
        Assert.Equal([0, 6], hit.statusEffects.Select(effect => effect.statusId).Order());
        Assert.False(ModuleBridge.IsPlayerHasStatusCharged());
    }
}
