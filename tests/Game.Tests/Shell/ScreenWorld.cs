namespace Wickward.Game.Tests;

/// <summary>The screens of the game, and the ways between them that a player takes.</summary>
public abstract class ScreenWorld : GameWorld
{
    protected static bool Covered => Scene.First<MaskTransitionView>()!.Object.Children.Any(mask => mask.ActiveSelf);

    protected static void Play()
    {
        ModuleBridge.PlayGame();
        Assert.True(FramesUntil(() => Scene.First<RLPlayerController>() != null && !Covered), "no run begins");
    }

    protected static void Leave()
    {
        ModuleBridge.ShowCompleteRunner(new(MapCompleteGameType.Exit));
        Assert.True(FramesUntil(() => Scene.First<PanelHomeView>() != null && !Covered), "nobody comes home");
    }
}
