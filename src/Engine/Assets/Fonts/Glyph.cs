namespace Wickward.Engine;

/// <summary>
/// A letter of a font. Lengths are shares of the text's size, y up, from the pen's place on the base line; the rectangle
/// has room for outline and shadow around the letter. <c>X, Y, Width, Height</c> are its pixels on the page, first row on top.
/// </summary>
public readonly record struct Glyph(float Advance, float Left, float Top, float Right, float Bottom, ushort X, ushort Y, ushort Width, ushort Height)
{
    /// <summary>True for spaces, which have nothing to draw.</summary>
    public bool IsEmpty => Width == 0;
}
