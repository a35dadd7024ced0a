namespace Wickward.Engine;

/// <summary>Letters, widths and kerning of one font. Lengths are shares of the text's size.</summary>
public sealed class FontData
{
    readonly ushort[] m_places;
    readonly Glyph[] m_glyphs;
    readonly ushort[] m_before, m_after;
    readonly short[] m_kerning;
    readonly int m_columns;

    public string Name { get; }
    /// <summary>Page with the letters; all fonts share one, so that mixed text takes a single draw call.</summary>
    public FontPage Page { get; }
    /// <summary>Height of the highest ordinary letter above the base line; <see cref="Descent"/> is the depth of the lowest, also positive.</summary>
    public float Ascent { get; }
    public float Descent { get; }
    /// <summary>Height of capitals and digits, by which text is centred in its line.</summary>
    public float CapHeight { get; }
    public float SmallHeight { get; }
    /// <summary>The widest digit: counters that run keep their places when every digit takes this much.</summary>
    public float DigitWidth { get; }

    internal FontData(BinaryReader file, FontPage page)
    {
        Page = page;
        Name = file.ReadString();
        Ascent = file.ReadSingle();
        Descent = file.ReadSingle();
        CapHeight = file.ReadSingle();
        SmallHeight = file.ReadSingle();
        DigitWidth = file.ReadSingle();
        // Place 0 is the box that stands for letters the font lacks.
        m_glyphs = new Glyph[file.ReadUInt16()];
        m_places = new ushort[file.ReadUInt16() + 1];
        m_before = new ushort[m_glyphs.Length];
        m_after = new ushort[m_glyphs.Length];
        for (var i = 0; i < m_glyphs.Length; i++)
        {
            m_places[file.ReadUInt16()] = (ushort)i;
            m_before[i] = file.ReadUInt16();
            m_after[i] = file.ReadUInt16();
            m_glyphs[i] = new Glyph(file.ReadSingle(), file.ReadSingle(), file.ReadSingle(), file.ReadSingle(), file.ReadSingle(),
                file.ReadUInt16(), file.ReadUInt16(), file.ReadUInt16(), file.ReadUInt16());
        }
        m_columns = file.ReadUInt16();
        m_kerning = new short[file.ReadUInt16() * m_columns];
        for (var i = 0; i < m_kerning.Length; i++) m_kerning[i] = file.ReadInt16();
    }

    int Place(char letter) => letter < m_places.Length ? m_places[letter] : 0;

    public bool Has(char letter) => Place(letter) != 0;

    /// <summary>The letter, or an empty box when the font lacks it.</summary>
    public ref readonly Glyph Get(char letter) => ref m_glyphs[Place(letter)];

    /// <summary>Change of a letter's advance when the other one follows; mostly 0 or less.</summary>
    public float Kerning(char letter, char next) => m_kerning[m_before[Place(letter)] * m_columns + m_after[Place(next)]] / 32768f;
}
