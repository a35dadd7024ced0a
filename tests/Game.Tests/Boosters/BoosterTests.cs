namespace Wickward.Game.Tests;

public class BoosterTests : GameWorld
{
    static void Take(params int[] ids)
    {
        foreach (var id in ids) BoosterIngameModel.Take(BoosterIngameModel.config.GetBoosterIngameInfo(id)!);
    }

    [Fact]
    public void HelpHoldsForTheRunOnceItsFloorIsOver()
    {
        Open("level-w0-test-0", 1);
        BoosterIngameBridge.CleanBoosterUsedData();
        var health = ModuleBridge.playerMaxHp;
        Take(3, 0, 0);
        Assert.Equal(health * 1.25f, ModuleBridge.playerMaxHp, 0.5f);
        Assert.Equal(1.5f, BoosterIngameBridge.GetCurrentCoinScaling());

        BoosterIngameBridge.ApplyBoosterUsedData();
        Take(1);
        // The game is closed in the middle of a floor.
        Assert.Equal("3=1&0=2", Store.GetText("booster-ingame-save-data-dic"));
        BoosterIngameBridge.Init(BoosterIngameModel.config);
        BoosterIngameModel.UpdateCoinScaling();
        Assert.Equal(1.5f, BoosterIngameBridge.GetCurrentCoinScaling());
        Assert.False(BoosterIngameModel.IsBoosterRewardTypeActivated(1));

        BoosterIngameBridge.CleanBoosterUsedData();
        Assert.Equal(1, BoosterIngameBridge.GetCurrentCoinScaling());
    }

    [Fact]
    public void TheHelperAsksOnceAndGoes()
    {
        Open("level-w1-plus-0", 1);
        var helper = Scene.First<BoosterIngameNpcObject>()!;
        Scene.First<RLPlayerController>()!.Object.Position = helper.Object.Position;
        Frames(10);
        Assert.True(PopupManager.IsAnyOpen);
        Assert.True(helper.IsAlive());
        Frames(120);
        while (Declines()) Frames();
        Frames(60);
        Assert.False(helper.IsAlive());
        Assert.False(PopupManager.IsAnyOpen);
    }
}
