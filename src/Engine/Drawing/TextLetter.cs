using System.Numerics;

namespace Wickward.Engine;

/// <summary>One letter or picture of a text and where it stands.</summary>
struct TextLetter
{
    public char Char;
    public FontData Font;
    /// <summary>A picture instead of a letter.</summary>
    public SpriteFrame? Sprite;
    public float Size;
    /// <summary>Upwards, in units.</summary>
    public float Lift;
    public float Slant;
    public Color Color;
    /// <summary>The pen on the base line.</summary>
    public Vector2 Place;
}
