using System.Runtime.InteropServices;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Wickward.ContentBuilder;

/// <summary>
/// Changes of the distance between pairs of letters. Most letters behave like others (an accent changes nothing), so the
/// table has one row for each kind of first letter and one column for each kind of second.
/// </summary>
sealed class Kerning
{
    static readonly Feature[] s_features = [.. new[] { "calt", "liga", "clig", "ccmp" }.Select(tag => new Feature(Tag.Parse(tag), 0))];

    /// <summary>Row of each letter as the first of a pair; <see cref="After"/> is its column as the second.</summary>
    public ushort[] Before { get; }
    public ushort[] After { get; }
    /// <summary>Changes in 1/32768 of the text's size, row by row.</summary>
    public short[] Table { get; }
    public int Columns { get; }

    public Kerning(byte[] file, char[] letters)
    {
        var all = Measure(file, letters);
        var count = letters.Length;
        (Before, var rows) = Kinds(count, i => all.AsSpan(i * count, count).ToArray());
        (After, var columns) = Kinds(count, i => [.. Enumerable.Range(0, count).Select(k => all[k * count + i])]);
        Columns = columns.Count;
        Table = [.. rows.SelectMany(row => columns.Select(column => all[row * count + column]))];
    }

    static short[] Measure(byte[] file, char[] letters)
    {
        var pin = GCHandle.Alloc(file, GCHandleType.Pinned);
        try
        {
            using var blob = new Blob(pin.AddrOfPinnedObject(), file.Length, MemoryMode.ReadOnly);
            using var face = new Face(blob, 0);
            var units = face.UnitsPerEm;
            var all = new short[letters.Length * letters.Length];
            Parallel.For(0, letters.Length, () => new HarfBuzzSharp.Font(face), (i, _, font) =>
            {
                // One long line has this letter before each other one: A, x, A, y, A, z.
                var line = new uint[letters.Length * 2];
                for (var k = 0; k < letters.Length; k++) (line[k * 2], line[k * 2 + 1]) = (letters[i], letters[k]);
                using var buffer = new Buffer { Direction = Direction.LeftToRight };
                buffer.AddCodepoints(line);
                buffer.Script = ScriptOf(letters[i]);
                font.Shape(buffer, s_features);
                var places = buffer.GetGlyphPositionSpan();
                if (places.Length != line.Length) throw new InvalidDataException("letters were joined while their distances were measured");
                var alone = font.TryGetNominalGlyph(letters[i], out var glyph) ? font.GetHorizontalGlyphAdvance(glyph) : places[0].XAdvance;
                for (var k = 0; k < letters.Length; k++) all[i * letters.Length + k] = (short)((places[k * 2].XAdvance - alone) * 32768 / units);
                return font;
            }, font => font.Dispose());
            return all;
        }
        finally
        {
            pin.Free();
        }
    }

    static Script ScriptOf(char letter) => letter is >= '\u0370' and < '\u0400' ? Script.Greek : letter is >= '\u0400' and < '\u0530' ? Script.Cyrillic : Script.Latin;

    /// <summary>Groups letters with equal values into kinds; also gives one letter of each kind.</summary>
    static (ushort[] Kinds, List<int> Examples) Kinds(int count, Func<int, short[]> valuesOf)
    {
        var known = new Dictionary<string, ushort>();
        var kinds = new ushort[count];
        var examples = new List<int>();
        for (var i = 0; i < count; i++)
        {
            var key = Convert.ToBase64String(MemoryMarshal.AsBytes(valuesOf(i).AsSpan()));
            if (!known.TryGetValue(key, out var kind))
            {
                known[key] = kind = (ushort)examples.Count;
                examples.Add(i);
            }
            kinds[i] = kind;
        }
        return (kinds, examples);
    }
}
