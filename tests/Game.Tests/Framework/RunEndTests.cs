namespace Wickward.Game.Tests;

/// <summary>What a run earned is the player's, however it ended and whenever the window closes.</summary>
public sealed class RunEndTests : GameWorld
{
    public RunEndTests()
    {
        Store.Open(null);
        GameAssetManager.LoadAll();
    }

    [Theory]
    [InlineData(MapCompleteGameType.Win, 1)]
    [InlineData(MapCompleteGameType.Lose, 0)]
    [InlineData(MapCompleteGameType.Exit, 0)]
    public void IsPaidAndCountedOnce(MapCompleteGameType type, int stars)
    {
        ModuleBridge.InitRunner();
        ModuleBridge.AddLevelGold(35);
        ModuleBridge.ApplyAllLevelData();
        ModuleBridge.AddLevelGold(7);
        ModuleBridge.ShowCompleteRunner(new(type));
        // He falls while he leaves.
        ModuleBridge.ShowCompleteRunner(new(MapCompleteGameType.Lose));
        var stage = MapHomeModel.m_completeRewardsView.Find(line => line.itemId == ModuleBridge.ID_GOLD)?.amount ?? 0;
        // And the window closes before anything is shown.
        GameAssetManager.LoadAll();
        Assert.Equal("35,0&7,0", Store.GetText("complete-panel-resource-level-claim-progresses"));
        Assert.Equal((42 + stage, 1, stars), (ModuleBridge.playerGold, ModuleBridge.GetRunIndex(), ModuleBridge.GetResource(ModuleBridge.ID_CAMPAIGN_STAR)));
        Assert.Equal(type, MapBridge.currentCompleteGameType);
    }
}
