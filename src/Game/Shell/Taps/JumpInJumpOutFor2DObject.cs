namespace Wickward.Game;

/// <summary>The feel of a button for a picture in the world.</summary>
public sealed class JumpInJumpOutFor2DObject : JumpInJumpOutBase
{
    SpriteRenderer? m_spriteRenderer;
    SpriteRenderer Picture => m_spriteRenderer ??= Object.Need<SpriteRenderer>();

    protected override Tween Fade(float alpha, float duration) => Picture.Fade(alpha, duration);
    protected override void SetFadingValue(float value) => Picture.Color = Picture.Color.WithAlpha(value);
}
