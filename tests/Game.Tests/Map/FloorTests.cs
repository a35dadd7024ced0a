namespace Wickward.Game.Tests;

/// <summary>Every floor stands: the hero finds ground at his feet, walks, and is stopped where the drawing says so.</summary>
public sealed class FloorTests : GameWorld
{
    public static TheoryData<string> Floors => [.. FloorFile.Keys];

    [Theory]
    [MemberData(nameof(Floors))]
    public void HeroStandsAndWalksOnEveryFloor(string key)
    {
        Open(key);
        var hero = Scene.First<RLPlayerController>()!.Object;
        Frames(30);
        var start = hero.Position;
        Assert.Equal(Scene.First<FloorView>()!.StartPlace.Y, start.Y, 0.05f);
        Input.Press(GameAction.Right);
        Frames(15);
        Assert.InRange(hero.Position.X - start.X, 1.5f, 2.2f);
        Input.Release(GameAction.Right);
        Input.Press(GameAction.Left);
        Frames(300);
        // The left edge of the map is a wall.
        Assert.InRange(hero.Position.X, 0.3f, start.X);
    }
}
