namespace Wickward.Game.Tests;

public class SavedRunTests : GameWorld
{
    static bool Stands(string floor) => Scene.First<FloorView>()?.File.Key == floor && Scene.First<RLPlayerController>() != null;

    [Fact]
    public void ABrokenOffRunGoesOnAtTheDoorOfItsFloor()
    {
        Open("run");
        Assert.True(FramesUntil(() => Stands("level-w1-tut-0")));
        ModuleBridge.UpdateHP(-30);
        MapBridge.CheckingCompleteLevel();
        Assert.True(FramesUntil(() => Stands("level-w1-combat-0")));
        Frames(60);
        ModuleBridge.UpdateHP(-50);

        // As the first thing after the next start.
        ModuleBridge.PlayGame();
        Frames(120);
        Assert.True(Stands("level-w1-combat-0"));
        Assert.Equal(70, ModuleBridge.playerHp);

        ModuleBridge.ShowCompleteRunner(new(MapCompleteGameType.Exit));
        Assert.False(MapBridge.HasRunToContinue);
    }
}
