namespace Wickward.ContentBuilder;

/// <summary>The letters of the game: all languages of Europe and Vietnamese, with the signs that texts and counters use.</summary>
static class Letters
{
    static readonly (char From, char To)[] s_ranges =
    [
        (' ', '~'), ('\u00A0', '\u0148'), ('\u014A', '\u017F'),
        // Azeri, Vietnamese, Sami, Romanian.
        ('\u018F', '\u018F'), ('\u01A0', '\u01A1'), ('\u01AF', '\u01B0'), ('\u01B7', '\u01B7'), ('\u01E4', '\u01EB'), ('\u01EE', '\u01EF'),
        ('\u0218', '\u021B'), ('\u0259', '\u0259'), ('\u0292', '\u0292'),
        // Greek, Cyrillic.
        ('\u0384', '\u038A'), ('\u038C', '\u038C'), ('\u038E', '\u03A1'), ('\u03A3', '\u03CE'), ('\u0400', '\u045F'), ('\u0490', '\u0491'),
        // Irish, Welsh, capital sharp s, Vietnamese.
        ('\u1E02', '\u1E03'), ('\u1E0A', '\u1E0B'), ('\u1E1E', '\u1E1F'), ('\u1E40', '\u1E41'), ('\u1E56', '\u1E57'), ('\u1E60', '\u1E61'),
        ('\u1E6A', '\u1E6B'), ('\u1E80', '\u1E85'), ('\u1E9E', '\u1E9E'), ('\u1EA0', '\u1EF9'),
    ];

    const string Signs = "\u2009\u200B\u202F\u2010\u2011\u2012–—―‘’‚“”„†‡•…‰′″‹›⁄₫€№™⅓⅛⅜⅝⅞←↑→↓↔↕↖↗↘↙↩↺↻−∞≈≠≤≥√■□▲△▶▷▼▽◀◁◆◇○●★☆♡♥⚠✓✗";

    public static readonly char[] All = [.. Collect().Distinct().Order()];

    static IEnumerable<char> Collect()
    {
        foreach (var (from, to) in s_ranges)
            for (var letter = (int)from; letter <= to; letter++)
                yield return (char)letter;
        foreach (var sign in Signs) yield return sign;
    }
}
