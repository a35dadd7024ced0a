using System.Numerics;

namespace Wickward.Engine;

/// <summary>A letter or picture of a text and where it stands.</summary>
struct TextLetter
{
    public char Char;
    public FontData Font;
    /// <summary>Picture that stands here instead of a letter.</summary>
    public SpriteFrame? Sprite;
    public float Size;
    /// <summary>Units above the base line.</summary>
    public float Lift;
    public float Slant;
    public Color Color;
    /// <summary>Left end of the letter on the base line.</summary>
    public Vector2 Place;
}
