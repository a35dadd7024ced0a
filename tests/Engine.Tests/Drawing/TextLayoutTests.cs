using System.Numerics;

namespace Wickward.Engine.Tests;

public sealed class TextLayoutTests : TestWorld
{
    static TextLayout Make(string text, float width = float.PositiveInfinity, TextAlign align = TextAlign.Left)
    {
        var layout = new TextLayout();
        layout.Set(text, new TextStyle(10) { Align = align, Color = Color.White }, width);
        return layout;
    }

    /// <summary>Text of a layout as a reader sees it, line by line.</summary>
    static string Read(TextLayout layout)
    {
        var lines = "";
        var height = float.NaN;
        foreach (var letter in layout.Letters)
        {
            if (letter.Char == '\n') continue;
            if (letter.Place.Y < height - 1) lines = lines.TrimEnd() + "|";
            height = letter.Place.Y;
            lines += letter.Sprite != null ? "*" : letter.Char;
        }
        return lines;
    }

    [Theory]
    [InlineData("one two three", 1000, "one two three")]
    [InlineData("one two three", 45, "one two|three")]
    [InlineData("one two three", 32, "one|two|three")]
    [InlineData("one\ntwo<br>three", 1000, "one|two|three")]
    [InlineData("unbreakable", 30, "unbre|akabl|e")]
    [InlineData("1 < 2 and <unknown> stay", 1000, "1 < 2 and <unknown> stay")]
    [InlineData("<uppercase>ab</uppercase>c <sprite name=kit/badge>", 1000, "ABc *")]
    public void BreaksWhereAReaderExpectsIt(string text, float width, string expected) => Assert.Equal(expected, Read(Make(text, width)));

    [Fact]
    public void TagsNestAndEndWhereTheyClose()
    {
        var letters = Make("a<color=#ff0000>b<size=200%>c</size>d</color>e<size=5>f").Letters;
        Color red = new(1, 0, 0);
        Assert.Equal([Color.White, red, red, red, Color.White, Color.White], letters.ToArray().Select(l => l.Color));
        Assert.Equal([10, 10, 20, 10, 10, 5], letters.ToArray().Select(l => l.Size));
    }

    [Fact]
    public void LinesStandWhereTheyAreAligned()
    {
        var left = Make("AVAV\nto");
        var right = Make("AVAV\nto", align: TextAlign.Right);
        Assert.Equal(0, left.Letters[5].Place.X, 3);
        Assert.Equal(-left.Size.X, right.Letters[0].Place.X, 3);
        Assert.True(right.Letters[5].Place.X > right.Letters[0].Place.X);
        // Pairs like AV move together.
        Assert.True(left.Size.X < Make("AAVV").Size.X);
    }
}
