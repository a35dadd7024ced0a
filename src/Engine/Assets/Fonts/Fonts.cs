namespace Wickward.Engine;

/// <summary>The fonts of the game by name: "Inter-SemiBold" for labels, "Inter-Bold" for numbers and titles.</summary>
public static class Fonts
{
    static readonly Dictionary<string, FontData> s_fonts = [];
    static FontPage? s_page;

    public static FontData Get(string name)
    {
        if (s_page == null) Read();
        return s_fonts.TryGetValue(name, out var font) ? font : throw new ArgumentException($"no font '{name}'{Spelling.Hint(name, s_fonts.Keys)}");
    }

    /// <summary>The picture that holds the letters of all fonts.</summary>
    public static FontPage Page
    {
        get
        {
            if (s_page == null) Read();
            return s_page!;
        }
    }

    static void Read()
    {
        using var file = new BinaryReader(new MemoryStream(File.ReadAllBytes(Assets.PathOf("fonts/fonts.bin"))));
        var page = new FontPage(file);
        for (var count = file.ReadUInt16(); count > 0; count--)
        {
            var font = new FontData(file, page);
            s_fonts[font.Name] = font;
        }
        s_page = page;
    }
}
