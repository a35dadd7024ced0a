using Wickward.Engine.Tests;

namespace Wickward.Game.Tests;

/// <summary>The whole game without a window, for one test.</summary>
public abstract class GameWorld : TestWorld
{
    protected GameWorld()
    {
        Texts.Language = "en";
        // A test may have ended in the middle of a hit.
        TimeScaleArbiter.ClearAll();
    }

    /// <summary>Starts the game in a scene: a floor, a popup, the home. Screens stand when this returns. The hero can dash and cast.</summary>
    protected static void Open(string scene, long seed = 1, string have = "research-2")
    {
        GameHost.StartHeadless(new WickwardGame(), new StartOptions { Scene = scene, Seed = seed, Have = have });
        if (Scene.First<GameSceneManager>() == null) return;
        Assert.True(FramesUntil(() => MainModel.readyToCheckInternet), $"'{scene}' does not open");
        Frames(2);
    }

    /// <summary>Wins the floor, and takes one of the tickets to the next.</summary>
    protected static void WinFloor(int ticket = 0)
    {
        ModuleBridge.CompleteLevel();
        ChooseFloor(ticket);
    }

    protected static void ChooseFloor(int ticket = 0)
    {
        if (Scene.First<MapOptionPanelView>() is not { isWaiting: true }) return;
        var tickets = new List<MapOptionPanelOptionItem>();
        Scene.All(tickets);
        var button = tickets[ticket % tickets.Count].Object.GetInChildren<Button>()!;
        Assert.True(FramesUntil(() => button.IsUsable, 120), "the tickets do not come");
        button.Click();
    }

    /// <summary>Whatever the hero is offered, he keeps what he has. True while something lies over the screen.</summary>
    protected static bool Declines()
    {
        if (!PopupManager.IsAnyOpen) return false;
        // From some offers one thing must be chosen.
        if (Scene.First<TraitCard>() is { HasAds: false } trait) trait.ItemOnClick();
        var key = Time.Frame % 240 == 0 ? GameAction.Jump : GameAction.Back;
        Input.Press(key);
        Input.Release(key);
        return true;
    }
}
