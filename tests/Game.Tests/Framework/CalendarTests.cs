namespace Wickward.Game.Tests;

public class CalendarTests : GameWorld
{
    public CalendarTests()
    {
        Store.Open(null);
        Clock.Hold(new DateTime(2030, 3, 14, 21, 30, 0, DateTimeKind.Local).ToUniversalTime());
    }

    public override void Dispose()
    {
        Clock.Release();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Seen two and a half hours before midnight and again some hours later: what has begun anew by then, and when it does so next.</summary>
    [Theory]
    [InlineData(Period.Day, 2.4, false, "2030-03-15")]
    [InlineData(Period.Day, 2.6, true, "2030-03-16")]
    [InlineData(Period.Day, 24 * 40, true, "2030-04-24")]
    [InlineData(Period.Week, 24 * 6, false, "2030-03-21")]
    [InlineData(Period.Week, 24 * 7, true, "2030-03-28")]
    [InlineData(Period.Month, 24 * 31, true, "2030-05-14")]
    // A clock set back: the day it was going to end counts, but nobody waits for longer than a period.
    [InlineData(Period.Week, -24 * 2, false, "2030-03-19")]
    [InlineData(Period.Day, -24 * 900, false, "2027-09-27")]
    public void APeriodEndsAtMidnightOnce(Period period, double hours, bool isNew, string next)
    {
        foreach (var asMoment in (bool[])[false, true])
        {
            Clock.Hold(new DateTime(2030, 3, 14, 21, 30, 0, DateTimeKind.Local).ToUniversalTime());
            new ResetDate("date", period, dueAtFirst: false, asMoment).Save();
            Clock.Move(TimeSpan.FromHours(hours));
            var date = new ResetDate("date", period, dueAtFirst: true);
            Assert.Equal((isNew, false, DateTime.Parse(next)), (date.Follow(), date.Follow(), date.Next));
        }
    }

    [Fact]
    public void WhoStaysOpenHearsOfTheNewDay()
    {
        GameAssetManager.LoadAll();
        var days = 0;
        Calendar.newDayEvent += () => days++;
        Frames(3);
        Assert.Equal(0, days);
        Clock.Move(TimeSpan.FromHours(3));
        Frames(3);
        Assert.Equal(1, days);
    }
}
