using SkiaSharp;

namespace Wickward.ContentBuilder;

/// <summary>A font while it is being made: its letters as distances, its widths and its kerning.</summary>
sealed class DrawnFont
{
    /// <summary>Pixels for one text size; text stays crisp from a quarter of that up to four times.</summary>
    public const int Size = 48;
    /// <summary>Pixels around the letter for which distances are stored: room for outline and shadow.</summary>
    public const int Outside = 9;
    public const int Inside = 3;

    public sealed record Letter(char Sign, float Advance, SKRectI Box)
    {
        public byte[] Pixels = [];
        public int X, Y;
    }

    public string Name { get; }
    public Letter[] Drawn { get; }
    public Kerning Kerning { get; }
    public SKFontMetrics Metrics { get; }

    public DrawnFont(string name, char[] letters)
    {
        Name = name;
        var file = FontFiles.Read(name);
        using var data = SKData.CreateCopy(file);
        using var face = SKTypeface.FromData(data);
        using var font = new SKFont(face, Size) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        Metrics = font.Metrics;
        var lacking = letters.Where(letter => letter != '\0' && font.GetGlyph(letter) == 0).ToArray();
        if (lacking.Length > 0) throw new InvalidDataException($"{name} has no {string.Join(' ', lacking.Select(l => $"{l} U+{(int)l:X4}"))}");
        Drawn = new Letter[letters.Length];
        Parallel.For(0, letters.Length, i => Drawn[i] = Draw(font, letters[i]));
        Kerning = new Kerning(file, letters);
    }

    static Letter Draw(SKFont font, char sign)
    {
        // Place 0 is the box that stands for letters the font lacks.
        var glyph = sign == '\0' ? font.GetGlyph('□') : font.GetGlyph(sign);
        var advance = font.GetGlyphWidths([glyph])[0] / Size;
        using var path = font.GetGlyphPath(glyph);
        if (path == null || path.IsEmpty) return new Letter(sign, advance, default);
        var outline = new Outline(path);
        const float room = Outside + 0.5f;
        var box = new SKRectI((int)MathF.Floor(outline.Bounds.Left - room), (int)MathF.Floor(outline.Bounds.Top - room),
            (int)MathF.Ceiling(outline.Bounds.Right + room), (int)MathF.Ceiling(outline.Bounds.Bottom + room));
        var pixels = new byte[box.Width * box.Height];
        for (var y = 0; y < box.Height; y++)
            for (var x = 0; x < box.Width; x++)
            {
                var value = (Outside + outline.Distance(box.Left + x + 0.5f, box.Top + y + 0.5f)) / (Outside + Inside);
                pixels[y * box.Width + x] = (byte)Math.Clamp(MathF.Round(value * 255), 0, 255);
            }
        return new Letter(sign, advance, box) { Pixels = pixels };
    }
}
