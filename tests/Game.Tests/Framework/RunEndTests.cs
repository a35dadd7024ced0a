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
    public void IsPaidCountedAndTold(MapCompleteGameType type, int stars)
    {
        var notices = new List<string>();
        Action<string, SpriteFrame?> listen = (text, _) => notices.Add(text);
        MainController.noticeEvent += listen;
        ModuleBridge.CleanModuleDataOnInitRunner();
        ModuleBridge.AddLevelGold(35);
        ModuleBridge.ApplyAllLevelData();
        ModuleBridge.AddLevelGold(7);
        ModuleBridge.ShowCompleteRunner(new(type));
        MainController.SceneReady(SceneType.Game);
        MainController.SceneReady(SceneType.Home);
        MainController.SceneReady(SceneType.Home);
        MainController.noticeEvent -= listen;
        Assert.Equal("35,0&7,0", Store.GetText("complete-panel-resource-level-claim-progresses"));
        Assert.Equal((42, 1, stars), (ModuleBridge.playerGold, ModuleBridge.GetRunIndex(), ModuleBridge.GetResource(ModuleBridge.ID_CAMPAIGN_STAR)));
        Assert.Equal([Texts.Get("run-earned", 42)], notices);
    }

    [Fact]
    public void StarSurvivesAClosedWindow()
    {
        PanelCompleteLogic.PromiseStar(MapCompleteGameType.Win);
        GameAssetManager.LoadAll();
        GameAssetManager.LoadAll();
        Assert.Equal(1, ModuleBridge.GetResource(ModuleBridge.ID_CAMPAIGN_STAR));
    }
}
