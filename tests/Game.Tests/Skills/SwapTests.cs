namespace Wickward.Game.Tests;

/// <summary>Spells and talents offered on a stand: the question, and what follows on the answer.</summary>
public sealed class SwapTests : HeroRoom
{
    [Theory]
    [InlineData("take", 4)]
    [InlineData("keep", 0)]
    public void WhoeverTakesItHasIt(string answer, int then)
    {
        Room("#   @   s      #", """{"use": "switch-spell", "at": "s", "isForceOption": true, "m_forceSpell": 4}""");
        SpellController.UpdateCurrentSpellId(0);
        Frames(60);
        Input.Press(GameAction.Right);
        Assert.True(FramesUntil(() => Scene.First<SpellSwitchPopupView>() != null), "nobody asks him");
        Frames(30);
        Assert.Equal(0, Time.Scale);
        Scene.First<SpellSwitchPopupView>()!.Object.Find($"panel/{answer}")!.Need<Button>().Click();
        Frames(30);
        Assert.Equal((then, 1), (SpellBridge.GetCurrentSpellId(), Time.Scale));
        Assert.Null(Scene.First<SpellSwitchObject>());
    }
}
