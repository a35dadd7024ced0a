namespace Wickward.Game.Tests;

public sealed class RelicPopupTests : GameWorld
{
    /// <summary>Two quick taps are one choice; what was never seen before is shown, and then the run goes on.</summary>
    [Fact]
    public void OneOfTwoIsTakenAndShown()
    {
        Open("popup/RelicSelection");
        Frames(60);
        var cards = new List<RelicChoiceItem>();
        Scene.First<PopupRelicSelection>()!.Object.GetAllInChildren(cards);
        Assert.Equal(2, cards.Count);
        // No sponsor comes now.
        Chance.Seed(4);
        foreach (var card in cards) card.OnClick();
        Assert.Equal([cards[0].RelicData], RelicBridge.Owned);
        Assert.True(FramesUntil(() => Scene.First<PopupRelicFound>() != null, 120));
        Frames(60);
        Assert.Equal(0, Time.Scale);
        Input.Press(GameAction.Back);
        Input.Release(GameAction.Back);
        Frames(60);
        Assert.Equal((null, 1f), (Scene.First<PopupRelicFound>(), Time.Scale));
    }
}
