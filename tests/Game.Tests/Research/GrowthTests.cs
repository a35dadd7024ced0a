namespace Wickward.Game.Tests;

/// <summary>A player of middling skill, forty runs long, who spends what each of them has brought.</summary>
public class GrowthTests : GameWorld
{
    const int Star = 12;

    /// <summary>560 from the first run, 1800 after an hour, then slowly more.</summary>
    static int GoldOf(int run) => run <= 12 ? 560 + (run - 1) * 1240 / 11 : 1800 + (run - 12) * 20;
    /// <summary>He wins in the fifth run, at once again with a new stage, and later every other time.</summary>
    static int StarsOf(int run) => run switch { 5 => 1, 6 => 2, < 11 => 0, _ => run % 2 };

    [Fact]
    public void EachOfTheFirstRunsBuysSomething()
    {
        Open("home", have: "");
        var dash = 0;
        for (var run = 1; run <= 40; run++)
        {
            ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(0, GoldOf(run), false));
            ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(Star, StarsOf(run), false));
            var bought = BuyAll();
            if (run <= 15) Assert.True(bought > 0, $"nothing to buy after run {run}");
            if (dash == 0 && ResearchBridge.IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockDash)) dash = run;
        }
        Assert.Equal(5, dash);
    }

    /// <summary>New moves first, for which he also saves; the rest makes him stronger.</summary>
    static int BuyAll()
    {
        var bought = 0;
        while (ResearchBridge.Upgrade(Next)) bought++;
        var saved = Next.costInfos.Find(static cost => cost.costTypeId == 0) is { } gold && Next.costInfos[0].CheckCostRequirement(1) ? gold.CalculateCostValue(1) : 0;
        for (var best = Cheapest(); best != null && (bought == 0 || ModuleBridge.playerGold - UpgradeBridge.GetCost(best) >= saved); best = Cheapest())
        {
            UpgradeBridge.Upgrade(best);
            bought++;
        }
        return bought;
    }

    static ResearchData Next => ResearchModel.config.Find(ResearchModel.GetHighestMainNodeUnlocked(), 0) ?? ResearchModel.config.Find(1, 0)!;
    static UpgradeStatInfo? Cheapest() => UpgradeBridge.GetUpgrades().Where(UpgradeBridge.CanUpgrade).MinBy(UpgradeBridge.GetCost);
}
