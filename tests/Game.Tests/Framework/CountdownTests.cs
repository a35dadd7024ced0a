namespace Wickward.Game.Tests;

public class CountdownTests : GameWorld
{
    public override void Dispose()
    {
        Clock.Release();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    [Theory]
    [InlineData(CountdownForm.Clock, "05:12:44")]
    [InlineData(CountdownForm.Day, "05h 12m 44s")]
    [InlineData(CountdownForm.Week, "03d 05h 12m")]
    [InlineData(CountdownForm.Season, "03d 05:12:44")]
    public void EachFormTellsTheSameTime(CountdownForm form, string told) => Assert.Equal(told, Countdown.Format(new(3, 5, 12, 44), form));

    /// <summary>A countdown ends once and by the clock alone, also when the game has stood still or skipped minutes.</summary>
    [Fact]
    public void ItFollowsTheClockAndEndsOnce()
    {
        Clock.Hold(new(2026, 3, 2, 10, 0, 0, DateTimeKind.Utc));
        var countdown = Scene.Instantiate("countdown").Need<Countdown>();
        var ends = 0;
        countdown.Ended += () => ends++;
        countdown.Until(Clock.UtcNow.AddMinutes(2));
        Assert.Equal("00:02:00", countdown.Get<UiText>()!.Text);
        Clock.Move(TimeSpan.FromSeconds(110.5));
        Frames(1);
        Assert.Equal("00:00:10", countdown.Get<UiText>()!.Text);
        Clock.Move(TimeSpan.FromHours(3));
        Frames(3);
        Assert.Equal(("00:00:00", 1), (countdown.Get<UiText>()!.Text, ends));
    }
}
