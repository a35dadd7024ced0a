namespace Wickward.Engine;

/// <summary>
/// The one picture that holds the letters of all fonts: a byte for each pixel that tells how far the letter's edge is, so that
/// it is sharp at every size. A value v (0 to 1) lies (v - <see cref="Edge"/>) * <see cref="Range"/> sizes inside the letter;
/// negative is outside.
/// </summary>
public sealed class FontPage
{
    public int Width { get; }
    public int Height { get; }
    /// <summary>The value on the letter's edge.</summary>
    public float Edge { get; }
    /// <summary>How many text sizes lie between the values 0 and 1.</summary>
    public float Range { get; }
    /// <summary>Pixels for one text size.</summary>
    public float PixelsPerSize { get; }
    /// <summary>Greatest width of outlines and shadows, in text sizes.</summary>
    public float Spread => Edge * Range;

    internal FontPage(BinaryReader file)
    {
        Width = file.ReadUInt16();
        Height = file.ReadUInt16();
        Edge = file.ReadSingle();
        Range = file.ReadSingle();
        PixelsPerSize = file.ReadSingle();
    }

    /// <summary>Reads the distances: Width * Height bytes, first row on top. Works on any thread.</summary>
    public byte[] ReadPixels()
    {
        var pixels = File.ReadAllBytes(Assets.PathOf("fonts/letters.bin"));
        return pixels.Length == Width * Height ? pixels : throw new InvalidDataException("the letters are not of the same build as their fonts");
    }
}
