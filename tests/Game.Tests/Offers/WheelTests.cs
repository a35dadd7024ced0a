namespace Wickward.Game.Tests;

public class WheelTests : OfferWorld
{
    const int Chip = LuckyWheelBridge.LUCKY_WHEEL_CHIP_RESOURCE_ID;

    [Fact]
    public void PlacesComeByTheirWeight()
    {
        List<LuckyWheelReward> rewards = [new() { baseRate = 10 }, new(), new() { baseRate = 30 }, new() { baseRate = 60 }];
        var drawn = new int[rewards.Count];
        for (var i = 0; i < 10_000; i++) drawn[LuckyWheelController.Draw(rewards)]++;
        Assert.Equal(0, drawn[1]);
        Assert.InRange(drawn[0], 900, 1100);
        Assert.InRange(drawn[2], 2850, 3150);
        Assert.Equal(0, LuckyWheelController.Draw([new(), new()]));
    }

    /// <summary>A turn of the wheel is paid although the game is killed while the wheel turns.</summary>
    [Fact]
    public void ATurnPaysAlsoWhenNobodySeesItEnd()
    {
        Give(Chip, 10);
        Assert.InRange(LuckyWheelBridge.Spin(10), 0, 7);
        Assert.Equal(0, Has(Chip));
        Start();
        Assert.NotEmpty(RewardBridge.GetCachedReward());
        RewardBridge.ClearCachedReward();
        LuckyWheelBridge.EndSpin();
        Assert.Empty(RewardBridge.GetCachedReward());
    }

    [Fact]
    public void TimeBringsChipsEachDay()
    {
        Assert.False(LuckyWheelBridge.ClaimAll(forced: false));
        // More than an hour counts as more than an hour.
        LuckyWheelBridge.Update(61 * 60);
        LuckyWheelBridge.UpdateNotificationState();
        Assert.True(IsLit("out-wheel-claim"));
        Assert.True(LuckyWheelBridge.ClaimAll(forced: false));
        Assert.Equal(4, Has(Chip));
        Start();
        Assert.False(LuckyWheelBridge.ClaimAll(forced: false));
        ShopBridge.SetPackPurchased(LuckyWheelBridge.DOUBLE_PACK);
        ShopBridge.SetPackPurchased(LuckyWheelBridge.INSTANT_CLAIM_PACK);
        Clock.Move(TimeSpan.FromDays(1));
        // Yesterday's time brings nothing today, but the pack of the day can be taken again.
        Assert.False(LuckyWheelBridge.ClaimAll(forced: false));
        Assert.False(ShopBridge.IsPackPurchased(LuckyWheelBridge.INSTANT_CLAIM_PACK));
        Assert.True(LuckyWheelBridge.ClaimAll(forced: true));
        Assert.Equal(4 + 2 * 5, Has(Chip));
    }
}
