using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Measured and broken text, made again only when text, style or width change. Rich text: &lt;color=#ffcc00&gt; or a palette name,
/// &lt;size=30&gt; or &lt;size=80%&gt;, &lt;voffset=0.2em&gt;, &lt;b&gt;, &lt;i&gt;, &lt;uppercase&gt;, &lt;sprite name=gold&gt;,
/// &lt;br&gt;.
/// </summary>
public sealed partial class TextLayout
{
    const float SpriteHeight = 1.15f;

    string m_text = "";
    TextStyle m_style;
    float m_width;
    bool m_wrap;
    TextLetter[] m_letters = new TextLetter[16];

    internal ReadOnlySpan<TextLetter> Letters => m_letters.AsSpan(0, LetterCount);
    internal ref readonly TextStyle Style => ref m_style;

    /// <summary>Size that the text takes.</summary>
    public Vector2 Size { get; private set; }
    public int LineCount { get; private set; }
    /// <summary>How many letters are shown: for texts that write themselves.</summary>
    public int VisibleLetters { get; set; } = int.MaxValue;
    public int LetterCount { get; private set; }

    /// <summary>Lays the text out anew, unless everything is as before.</summary>
    public void Set(string text, in TextStyle style, float width = float.PositiveInfinity, bool wrap = true)
    {
        if (text == m_text && width == m_width && wrap == m_wrap && style == m_style) return;
        (m_text, m_style, m_width, m_wrap) = (text, style, width, wrap);
        Read(text);
        Break();
    }

    /// <summary>Makes lines that fit the width, then moves them to where the alignment wants them.</summary>
    void Break()
    {
        LineCount = 0;
        float widest = 0, height = 0, x = 0;
        int start = 0, space = -1;
        var limit = m_wrap ? m_width + 0.01f : float.PositiveInfinity;
        for (var i = 0; i < LetterCount; i++)
        {
            ref var letter = ref m_letters[i];
            if (letter.Char == '\n')
            {
                CloseLine(start, i, ref widest, ref height);
                (start, space, x) = (i + 1, -1, 0);
                continue;
            }
            var next = x + Kerning(start, i) + Advance(letter);
            if (letter.Char == ' ') space = i;
            else if (next - m_style.Spacing * letter.Size > limit && i > start)
            {
                // Too long: breaks at the last space, or inside a word that is longer than a line.
                var end = space > start ? space : i;
                CloseLine(start, end, ref widest, ref height);
                start = space > start ? space + 1 : i;
                (i, space, x) = (start - 1, -1, 0);
                continue;
            }
            x = next;
        }
        CloseLine(start, LetterCount, ref widest, ref height);
        Size = new(widest, height);
        var up = m_style.Place switch { TextPlace.Top => 0, TextPlace.Middle => height / 2, _ => height };
        for (var i = 0; i < LetterCount; i++) m_letters[i].Place.Y += up;
    }

    void CloseLine(int start, int end, ref float widest, ref float height)
    {
        LineCount++;
        var size = end > start ? 0 : m_style.Size;
        float x = 0, width = 0;
        for (var i = start; i < end; i++)
        {
            ref var letter = ref m_letters[i];
            x += Kerning(start, i);
            letter.Place.X = x;
            x += Advance(letter);
            size = Math.Max(size, letter.Size);
            if (letter.Char != ' ') width = x - m_style.Spacing * letter.Size;
        }
        var line = size * m_style.LineHeight;
        // Capitals stand in the middle of their line: that is what looks centred.
        var font = Fonts.Get(m_style.Font);
        var baseLine = -height - (line + font.CapHeight * size) / 2;
        var left = m_style.Align switch { TextAlign.Left => 0, TextAlign.Centre => -width / 2, _ => -width };
        for (var i = start; i < end; i++)
        {
            ref var letter = ref m_letters[i];
            letter.Place = new(letter.Place.X + left, baseLine + letter.Lift);
        }
        widest = Math.Max(widest, width);
        height += line;
    }

    float Advance(in TextLetter letter)
    {
        if (letter.Sprite is { } sprite) return (sprite.Size.X / sprite.Size.Y * SpriteHeight + m_style.Spacing) * letter.Size;
        var advance = m_style.EvenDigits && char.IsAsciiDigit(letter.Char) ? letter.Font.DigitWidth : letter.Font.Get(letter.Char).Advance;
        return (advance * m_style.Stretch + m_style.Spacing) * letter.Size;
    }

    float Kerning(int start, int i)
    {
        if (i == start) return 0;
        ref var before = ref m_letters[i - 1];
        ref var letter = ref m_letters[i];
        if (before.Font != letter.Font || before.Sprite != null || letter.Sprite != null || before.Size != letter.Size) return 0;
        if (m_style.EvenDigits && (char.IsAsciiDigit(before.Char) || char.IsAsciiDigit(letter.Char))) return 0;
        return letter.Font.Kerning(before.Char, letter.Char) * letter.Size * m_style.Stretch;
    }

    /// <summary>The rectangle of a picture inside the text, lower left and upper right.</summary>
    internal static (Vector2 Min, Vector2 Max) SpriteBox(in TextLetter letter)
    {
        var size = new Vector2(letter.Sprite!.Size.X / letter.Sprite.Size.Y, 1) * (SpriteHeight * letter.Size);
        var low = letter.Place + new Vector2(0, (letter.Font.CapHeight * letter.Size - size.Y) / 2);
        return (low, low + size);
    }
}
