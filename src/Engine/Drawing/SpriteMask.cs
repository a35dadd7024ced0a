using System.Numerics;

namespace Wickward.Engine;

/// <summary>Shows its subtree only inside a rectangle around the object, or only where a picture is solid.</summary>
public sealed class SpriteMask : DrawGroup
{
    /// <summary>Picture whose solid parts let the subtree be seen; none = the whole rectangle.</summary>
    public SpriteFrame? Sprite { get; set; }
    public Vector2 Size { get; set; } = Vector2.One;

    internal override void Begin(Canvas canvas)
    {
        if (Sprite == null) canvas.PushClip(-Size / 2, Size / 2, Object.DrawMatrix);
        else canvas.PushMask(Sprite, -Size / 2, Size / 2, Object.DrawMatrix);
    }

    internal override void End(Canvas canvas)
    {
        if (Sprite == null) canvas.PopClip();
        else canvas.PopGroup();
    }
}
