namespace Wickward.Game.Tests;

/// <summary>What carries the hero, and what holds him.</summary>
public class PlatformTests : HeroRoom
{
    /// <summary>Climbing on and on, he reaches neither the roof above the map nor what lies behind it.</summary>
    [Fact]
    public void NobodyLeavesTheMapByItsWalls()
    {
        Room("#               @  #");
        Input.Press(GameAction.Right);
        for (var i = 0; i < 60; i++)
        {
            Tap(GameAction.Jump);
            Frames(12);
            Assert.InRange(Place.X, 1, 19);
            Assert.True(Place.Y < 50);
        }
        Input.Release(GameAction.Right);
        Assert.True(FramesUntil(() => Flags.isGround, 300));
    }

    [Fact]
    public void APlannedPlatformComesFromItsFarEndAndGoesOnAsItWasHeld()
    {
        Room("#  @                #", """{"use": "st-moving-platform", "path": [[6.5, 4], [12.5, 4]], "speed": 30, "waitTimes": 0}""");
        var platform = Scene.First<STMovingPlatform>()!;
        var before = platform.Object.Position.X;
        Assert.InRange(before, 11.5f, 12.5f);
        Frames(20);
        platform.StopMove();
        Frames(5);
        var held = platform.Object.Position.X;
        Assert.True(held < before);
        platform.ResumeMove();
        Frames(20);
        Assert.True(platform.Object.Position.X < held);
        held = platform.Object.Position.X;
        platform.RestartMove();
        Frames(2);
        Assert.Equal(held, platform.Object.Position.X, 0.3f);
    }
}
