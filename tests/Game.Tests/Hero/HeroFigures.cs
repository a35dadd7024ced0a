namespace Wickward.Game.Tests;

/// <summary>How high, how far and how soon: the figures for which every floor is drawn.</summary>
public sealed class HeroFigures(Xunit.Abstractions.ITestOutputHelper output) : HeroRoom
{
    [Theory]
    [InlineData(false, 7.9f, 6.5f)]
    [InlineData(true, 16.3f, 11.3f)]
    public void Jumps(bool twice, float high, float far)
    {
        EnterHall();
        Input.Press(GameAction.Right);
        Frames(10);
        var (start, top) = (Place, 0f);
        Tap(GameAction.Jump);
        Frames();
        while (!Flags.isGround && Time.Frame < 1000)
        {
            if (twice && Body.Velocity.Y < 1)
            {
                twice = false;
                Tap(GameAction.Jump);
            }
            Frames();
            top = Math.Max(top, Place.Y - start.Y);
        }
        output.WriteLine($"{top:0.00} high, {Place.X - start.X:0.00} far");
        Assert.Equal(high, top, 0.1f);
        Assert.Equal(far, Place.X - start.X, 0.2f);
    }

    [Theory]
    [InlineData(GameAction.Right)]
    [InlineData(GameAction.Left)]
    [InlineData(GameAction.Jump)]
    [InlineData(GameAction.Dash)]
    public void MovesInTheFrameOfThePress(GameAction action)
    {
        EnterHall();
        var start = Place;
        Input.Press(action);
        Frames();
        Assert.InRange(Vector2.Distance(Place, start), 0.1f, 0.6f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void DashesTenUnitsLevel(bool fromJump)
    {
        EnterHall();
        if (fromJump)
        {
            Tap(GameAction.Jump);
            Frames(15);
        }
        var (start, lowest, highest) = (Place, Place.Y, Place.Y);
        Tap(GameAction.Dash);
        Frames();
        while (Flags.isDash)
        {
            (lowest, highest) = (Math.Min(lowest, Place.Y), Math.Max(highest, Place.Y));
            Frames();
        }
        output.WriteLine($"{Place.X - start.X:0.00} far");
        Assert.Equal(10, Place.X - start.X, 0.15f);
        Assert.True(highest - lowest < 0.02f, $"{highest - lowest}");
    }
}
