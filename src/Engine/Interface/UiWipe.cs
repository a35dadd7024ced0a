namespace Wickward.Engine;

/// <summary>Colour that closes over its rectangle, for transitions with something on top, as a loading sign.</summary>
public sealed class UiWipe : UiGraphic
{
    public WipeKind Kind { get; set; } = WipeKind.TopRightToBottomLeft;
    /// <summary>Covered share: 0 = open, 1 = closed.</summary>
    public float Cover { get; set; }

    protected internal override void Draw(Canvas canvas, Color tint) =>
        canvas.Wipe(Kind, Cover, Object.UiRect!.Low, Object.UiRect.High, Object.DrawMatrix, tint);
}
