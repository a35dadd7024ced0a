namespace Wickward.Game.Tests;

/// <summary>The way of a player through the screens: start, run, home, and again.</summary>
public sealed class ScreenTests : GameWorld
{
    static SceneType Screen => MainModel.currentSceneType;
    static bool Covered => Scene.First<MaskTransitionView>()!.Object.Children.Any(mask => mask.ActiveSelf);

    static void Home()
    {
        Open("home");
        Assert.True(FramesUntil(() => Scene.First<PanelHomeView>() != null && MainModel.readyToCheckInternet), "home does not open");
    }

    static void Play()
    {
        ModuleBridge.PlayGame();
        Assert.True(FramesUntil(() => Scene.First<RLPlayerController>() != null && !Covered), "no run begins");
    }

    static void Leave()
    {
        ModuleBridge.ShowCompleteRunner(new(MapCompleteGameType.Exit));
        Assert.True(FramesUntil(() => Scene.First<PanelHomeView>() != null && !Covered), "nobody comes home");
    }

    [Fact]
    public void FirstStartLeadsIntoARunAndFromThereHome()
    {
        Open("boot");
        Assert.True(FramesUntil(() => Scene.First<RLPlayerController>() != null && !Covered), "no run begins");
        Assert.Null(Scene.First<PanelHomeView>());
        Leave();
        Assert.Null(Scene.First<RLPlayerController>());
        Assert.Equal((SceneType.Home, 1f), (Screen, Time.Scale));
    }
}
