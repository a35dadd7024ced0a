using Wickward.Engine;

namespace Wickward.Game.Tests;

/// <summary>The built fonts: every language can be read, and letters stand as they were drawn to stand.</summary>
public class FontTests
{
    [Theory]
    [InlineData("Příliš žluťoučký kůň úpěl ďábelské ódy. Vypätá dcéra ŕ ĺ ľ ô")]
    [InlineData("Zażółć gęślą jaźń. Árvíztűrő tükörfúrógép. Înțelegeți ășa? Ștefan")]
    [InlineData("Þú ættir að sjá. Ånger, ørret, Straße, STRAẞE. Æ œ Ĳ ŵ ŷ Ḃ Ǩ Ŋ ŧ Ʒ")]
    [InlineData("«Ça, où?» “¿Señor?” ‘Mão’ „Gut“ l·l ő ģ ķ ļ ņ ė ų ū ā č đ ğ ı İ ə Ə ħ ż")]
    [InlineData("Τι πάθατε; Ξεσκεπάζω την ψυχοφθόρα βδελυγμία ΐ ΰ Ώ")]
    [InlineData("Съешь ещё этих мягких булок. Ґанок, їжак, є. Љубав Њ Ђ Ћ Џ ѓ ќ ѕ ў")]
    [InlineData("Đường phố lặng lẽ, những ngọn đèn đã tắt: ở ẫ ẩ ễ ỹ ỵ Ậ Ữ Ợ Ẳ")]
    [InlineData("1.250.000 € × 3 ÷ 2 − 5 % ≥ ½ … – — → ← ↑ ↓ ★ ✓ №")]
    public void EveryLanguageCanBeRead(string text)
    {
        foreach (var name in (string[])["Inter-SemiBold", "Inter-Bold"])
        {
            var font = Fonts.Get(name);
            Assert.Equal("", string.Concat(text.Where(letter => !font.Has(letter) || font.Get(letter) is { IsEmpty: true } && letter != ' ')));
        }
    }

    [Fact]
    public void PairsAreKernedAndAccentsChangeNothing()
    {
        var font = Fonts.Get("Inter-SemiBold");
        Assert.InRange(font.Kerning('A', 'V'), -0.1f, -0.06f);
        Assert.Equal(font.Kerning('A', 'V'), font.Kerning('Ậ', 'V'));
        Assert.InRange(font.Kerning('Г', 'а'), -0.2f, -0.03f);
        Assert.Equal(0, font.Kerning('H', 'I'));
        // A letter that no font has is a box, not a crash or a gap.
        Assert.False(font.Has('漢'));
        Assert.False(font.Get('漢').IsEmpty);
    }

    [Fact]
    public void DistancesTellTheEdgeOfALetter()
    {
        var font = Fonts.Get("Inter-Bold");
        var page = font.Page;
        var pixels = page.ReadPixels();
        // From the left through the stem of an I at half its height: the edge lies where the letter is drawn.
        ref readonly var glyph = ref font.Get('I');
        var row = (glyph.Top - font.CapHeight / 2) * page.PixelsPerSize;
        var values = pixels.AsSpan((glyph.Y + (int)row) * page.Width + glyph.X, glyph.Width).ToArray().Select(v => v / 255f).ToArray();
        var inside = values.Count(v => v > page.Edge) / page.PixelsPerSize;
        Assert.InRange(inside, 0.12f, 0.2f);
        Assert.Equal(0, values[0]);
        Assert.Equal(0, values[^1]);
        // Two pixels on one side of the edge differ by exactly one pixel of distance.
        var outer = values.First(v => v > 0.1f);
        Assert.Equal(1 / page.PixelsPerSize, (values[Array.IndexOf(values, outer) + 1] - outer) * page.Range, 0.001f);
    }
}
