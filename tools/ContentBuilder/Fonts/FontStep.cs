using System.Text;
using System.Text.Json;

namespace Wickward.ContentBuilder;

/// <summary>Draws the letters of all fonts on one page of distances, and reports texts with letters that no font has.</summary>
sealed class FontStep : IStep
{
    const int Version = 2;
    const int Width = 2048;
    static readonly string[] s_fonts = ["Inter-SemiBold", "Inter-Bold"];

    public string Name => "fonts";

    public void Run(Build build)
    {
        var names = string.Join(' ', s_fonts);
        var made = build.Cached("fonts", Version, [Encoding.UTF8.GetBytes(names), Encoding.Unicode.GetBytes(Letters.All)], Make);
        foreach (var file in (string[])["fonts.bin", "letters.bin"]) build.Copy(Path.Combine(made, file), $"fonts/{file}");
        CheckTexts(build);
    }

    static void Make(string folder)
    {
        DrawnFont[] fonts = [.. s_fonts.Select(name => new DrawnFont(name, ['\0', .. Letters.All]))];
        var height = Arrange(fonts);
        var page = new byte[Width * height];
        foreach (var letter in fonts.SelectMany(font => font.Drawn))
            for (var y = 0; y < letter.Box.Height; y++)
                letter.Pixels.AsSpan(y * letter.Box.Width, letter.Box.Width).CopyTo(page.AsSpan((letter.Y + y) * Width + letter.X));
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, "letters.bin"), page);
        using var file = new BinaryWriter(File.Create(Path.Combine(folder, "fonts.bin")));
        file.Write((ushort)Width);
        file.Write((ushort)height);
        const float range = DrawnFont.Outside + DrawnFont.Inside;
        file.Write(DrawnFont.Outside / range);
        file.Write(range / DrawnFont.Size);
        file.Write((float)DrawnFont.Size);
        file.Write((ushort)fonts.Length);
        foreach (var font in fonts) Write(file, font);
    }

    /// <summary>Places the letters in rows, the tallest first, and gives the height of the page.</summary>
    static int Arrange(DrawnFont[] fonts)
    {
        int x = 0, y = 0, row = 0;
        foreach (var letter in fonts.SelectMany(font => font.Drawn).OrderByDescending(letter => letter.Box.Height).ThenBy(letter => letter.Box.Width))
        {
            if (x + letter.Box.Width > Width) (x, y, row) = (0, y + row, 0);
            (letter.X, letter.Y) = (x, y);
            x += letter.Box.Width;
            row = Math.Max(row, letter.Box.Height);
        }
        return (y + row + 3) / 4 * 4;
    }

    static void Write(BinaryWriter file, DrawnFont font)
    {
        const float size = DrawnFont.Size;
        file.Write(font.Name);
        file.Write(-font.Metrics.Ascent / size);
        file.Write(font.Metrics.Descent / size);
        file.Write(font.Metrics.CapHeight / size);
        file.Write(font.Metrics.XHeight / size);
        file.Write(font.Drawn.Where(letter => char.IsAsciiDigit(letter.Sign)).Max(letter => letter.Advance));
        file.Write((ushort)font.Drawn.Length);
        file.Write((ushort)font.Drawn[^1].Sign);
        for (var i = 0; i < font.Drawn.Length; i++)
        {
            var (sign, advance, box) = font.Drawn[i];
            file.Write((ushort)sign);
            file.Write(font.Kerning.Before[i]);
            file.Write(font.Kerning.After[i]);
            foreach (var length in (float[])[advance, box.Left / size, -box.Top / size, box.Right / size, -box.Bottom / size]) file.Write(length);
            foreach (var pixels in (int[])[font.Drawn[i].X, font.Drawn[i].Y, box.Width, box.Height]) file.Write((ushort)pixels);
        }
        file.Write((ushort)font.Kerning.Columns);
        file.Write((ushort)(font.Kerning.Table.Length / font.Kerning.Columns));
        foreach (var value in font.Kerning.Table) file.Write(value);
    }

    static void CheckTexts(Build build)
    {
        var known = Letters.All.ToHashSet();
        var texts = Path.Combine(build.Output, "texts");
        if (!Directory.Exists(texts)) return;
        foreach (var path in Directory.GetFiles(texts, "*.json"))
            foreach (var (key, text) in JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(path))!)
                foreach (var letter in text)
                    if (letter >= ' ' && !known.Contains(letter))
                        build.Error($"texts.{Path.GetFileName(path)}", key, $"no font has the letter {letter} (U+{(int)letter:X4})");
    }
}
