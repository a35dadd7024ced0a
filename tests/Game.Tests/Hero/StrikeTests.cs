namespace Wickward.Game.Tests;

/// <summary>Areas in which the hero's attacks strike, and his magic.</summary>
public sealed class StrikeTests : WeaponRoom
{
    /// <summary>A long beam that rises before the hero is mirrored when he looks the other way.</summary>
    [Theory]
    [InlineData(GameAction.Right, 3, 3, true)]
    [InlineData(GameAction.Right, 3, 0, false)]
    [InlineData(GameAction.Right, -3, 3, false)]
    [InlineData(GameAction.Left, -3, 3, true)]
    [InlineData(GameAction.Left, 3, 3, false)]
    public void ATurnedAreaIsMirroredWithHim(GameAction side, float x, float y, bool struck)
    {
        EnterWithoutLuck();
        Tap(side);
        Frames(2);
        var target = PutTarget(x, y);
        // A body of two parts is struck once.
        target.Object.Add<BoxCollider>().IsTrigger = true;
        var beam = new AttackHitbox { offset = new(3, 3), size = new(8, 0.5f), angle = 45 };
        Assert.Equal(struck ? 1 : 0, beam.Strike(Hero.Object, HeroMagic.Now.Hit(12.5f, AttackType.Spell)));
        if (struck) Assert.Equal((12, false), (Assert.Single(target.Hits).hit.magicalDamage, target.Hits[0].hit.isCritical));
    }
}
