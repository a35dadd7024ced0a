namespace Wickward.Game.Tests;

/// <summary>The three at the gate, by keys alone.</summary>
public sealed class WhoGoesTests : ScreenWorld
{
    static void Press(GameAction action)
    {
        Input.Press(action);
        Frames(3);
        Input.Release(action);
        Frames(30);
    }

    [Fact]
    public void WhoStepsIntoTheLightIsSentByTheSameKey()
    {
        Open("panel/SelectCharacter");
        Frames(60);
        // Somebody explains their quirks; he has seen such people before.
        Press(GameAction.Back);
        Press(GameAction.Right);
        Press(GameAction.Right);
        var last = SelectCharacterModel.options[2];
        Press(GameAction.Jump);
        Assert.True(FramesUntil(() => Scene.First<RLPlayerController>() != null && !Covered), "nobody goes");
        Assert.Equal(last, SelectCharacterModel.characterSelected);
        Assert.True(SelectCharacterModel.IsNeedInitCharacterOption(), "the same ones still wait");
    }
}
