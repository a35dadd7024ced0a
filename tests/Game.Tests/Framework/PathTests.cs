namespace Wickward.Game.Tests;

/// <summary>Curved ways of leaps.</summary>
public class PathTests
{
    /// <summary>A leap bends up on both sides, and its mirror is the same leap.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(-5)]
    public void LeapsAreMirrored(float to)
    {
        // To the left, "up" is clockwise at the start and counter-clockwise at the end.
        var curve = new CurveInfo(-60, 0.5f, 60, 0.5f);
        var way = ModuleUtils.CalculateCubicBezierPaths([new(to, 0)], [curve], Vector2.Zero);
        Assert.Equal(new Vector2(to, 0), way[^1]);
        Assert.Equal(to / 2, way[5].X, 3);
        Assert.Equal(0.75f * 2.5f * MathF.Sin(MathF.PI / 3), way[5].Y, 3);
        var (first, second) = ModuleUtils.CalculateCubicBezierControlPoints(Vector2.Zero, new(to, 0), curve);
        Assert.Equal(first.Y, second.Y, 3);
        Assert.Equal(to * 0.25f, first.X, 3);
    }
}
