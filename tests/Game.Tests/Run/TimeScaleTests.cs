namespace Wickward.Game.Tests;

/// <summary>The scale of time while several things stop or slow the game at once.</summary>
public sealed class TimeScaleTests : GameWorld
{
    /// <summary>"p" pauses, "0.3" slows, "-1" gives back what was asked for first, "scene" changes it; after each the scale of time.</summary>
    [Theory]
    [InlineData("p p -1 -2", "0 0 0 1")]
    [InlineData("0.5 0.3 -2 -1", "0.5 0.3 0.5 1")]
    [InlineData("0.3 0.5 p -3 -1", "0.3 0.5 0 0.3 0.5")]
    [InlineData("p 0.5 -1 -2", "0 0 0.5 1")]
    [InlineData("0.5 p scene p -4", "0.5 0 1 0 0.5")]
    [InlineData("1 p -9 -2", "1 0 0 1")]
    public void EverybodyGetsWhatHeAsksFor(string wishes, string scales)
    {
        var ids = new List<int>();
        var seen = new List<string>();
        foreach (var wish in wishes.Split(' '))
        {
            if (wish == "p") ids.Add(ModuleBridge.Pause());
            else if (wish == "scene")
            {
                ids.Add(0);
                TimeScaleArbiter.ClearPauses();
            }
            else if (wish[0] == '-')
            {
                var id = ids.ElementAtOrDefault(int.Parse(wish[1..]) - 1);
                ModuleBridge.StopSlowMotion(id);
                ModuleBridge.UnPause(id);
            }
            else ids.Add(ModuleBridge.StartSlowMotion(float.Parse(wish), -1));
            seen.Add($"{Time.Scale}");
        }
        Assert.Equal(scales, string.Join(' ', seen));
    }

    [Fact]
    public void SlowMotionEndsByItselfOnEveryScreen()
    {
        ModuleBridge.StartSlowMotion(0.5f, 0.5f);
        Frames(25);
        Assert.Equal(0.5f, Time.Scale);
        Frames(10);
        Assert.Equal(1, Time.Scale);
    }
}
