namespace Wickward.Game.Tests;

public class SavedRunTests : GameWorld
{
    static bool Stands(int floor) => Scene.First<FloorView>() != null && MapBridge.worldLevelIndex == floor && Scene.First<RLPlayerController>() != null;

    [Fact]
    public void ABrokenOffRunGoesOnAtTheDoorOfItsFloor()
    {
        Open("run");
        Assert.True(FramesUntil(() => Stands(0)));
        ModuleBridge.UpdateHP(-30);
        MapBridge.CheckingCompleteLevel();
        Assert.True(FramesUntil(() => Stands(1)));
        Frames(60);
        ModuleBridge.UpdateHP(-50);

        // As the first thing after the next start.
        ModuleBridge.PlayGame();
        Frames(120);
        Assert.True(Stands(1));
        Assert.Equal(70, ModuleBridge.playerHp);

        ModuleBridge.ShowCompleteRunner(new(MapCompleteGameType.Exit));
        Assert.False(MapBridge.HasRunToContinue);
    }
}
