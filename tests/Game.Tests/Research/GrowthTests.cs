namespace Wickward.Game.Tests;

/// <summary>Growth at home of a player of middling skill over forty runs.</summary>
public class GrowthTests : GameWorld
{
    [Fact]
    public void EachOfTheFirstRunsBuysSomething()
    {
        Open("home", have: "");
        var dash = 0;
        for (var run = 1; run <= 40; run++)
        {
            var bought = GrownHero.Live(run);
            if (run <= 15) Assert.True(bought > 0, $"nothing to buy after run {run}");
            if (dash == 0 && ResearchBridge.IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockDash)) dash = run;
        }
        Assert.Equal(5, dash);
    }
}
