namespace Wickward.Game.Tests;

/// <summary>A player of middling skill, forty runs long. GROWTH writes growth.txt in the temporary folder.</summary>
public class GrowthTests : GameWorld
{
    [Fact]
    public void EachOfTheFirstRunsBuysSomething()
    {
        Open("home", have: "");
        var dash = 0;
        var told = new List<string>();
        for (var run = 1; run <= 40; run++)
        {
            var bought = GrownHero.Live(run);
            if (run <= 15) Assert.True(bought > 0, $"nothing to buy after run {run}");
            if (dash == 0 && ResearchBridge.IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockDash)) dash = run;
            told.Add($"{run}\t{UpgradeBridge.GetTotalUpgradeLevel()}\t{ResearchModel.config.Mains.Count(static node => ResearchModel.GetLevel(node) > 0)}\t{EquipmentBridge.GetCurrentRarity(0)}\t{EquipmentBridge.GetSlotData(0).level}\t{ClassBridge.GetRank(0)}"
                + $"\t{CharacterStatsBridge.GetOutputStatWith(0, OutputCharacterStatType.WeaponDamage, BaseCharacterStatType.Strengh):0}\t{CharacterStatsBridge.GetOutputStatWith(0, OutputCharacterStatType.MaxHP, BaseCharacterStatType.Vitality):0}");
        }
        Assert.Equal(5, dash);
        if (Environment.GetEnvironmentVariable("GROWTH") != null) File.WriteAllLines(Path.Combine(Path.GetTempPath(), "growth.txt"), told.Prepend("run\tupgrades\tmain nodes\trarity\tslot\trank\tattack\thealth"));
    }
}
