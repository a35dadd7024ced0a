namespace Wickward.Game.Tests;

/// <summary>Fights played by a program: a boss whom it knows, and a floor with each class.</summary>
public sealed class FightTests : GameWorld
{
    [Fact]
    public void ABossIsBeatenBySomebodyWhoKnowsIt()
    {
        var memory = new Dictionary<string, List<Lookout.Danger>>();
        for (var seed = 1; seed <= BossFights.Practice; seed++) OneFight.Play("level-w1-boss-0", 100 + seed, 1, memory);
        Assert.True(OneFight.Play("level-w1-boss-0", 1, 0.95f, memory).Won);
    }

    [Theory]
    [InlineData("class-0")]
    [InlineData("class-1")]
    [InlineData("class-2")]
    [InlineData("class-3")]
    [InlineData("class-4")]
    public void EveryClassWinsItsWayThroughAFloor(string fighter) =>
        Assert.True(OneFloor.Play("level-w1-combat-0", 1, 0.5f, [], fighter, 0).Finished);
}
