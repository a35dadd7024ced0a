using System.Numerics;

namespace Wickward.Engine;

/// <summary>Shows which part of a list is seen, and can be dragged to scroll. Hidden while everything is seen.</summary>
public sealed partial class ScrollBar : UiControl
{
    const float Shortest = 0.08f;

    public ScrollBar()
    {
        PressedScale = 1;
        Sound = "";
        TakesFocus = false;
    }

    public ScrollView View { get; set; } = null!;
    public UiRect Handle { get; set; } = null!;

    int Along => View.Vertical ? 1 : 0;

    internal override bool KeepsDrag => true;
    protected internal override void OnPress(Vector2 point) => Follow(point);
    protected internal override void OnDrag(Vector2 point, Vector2 by) => Follow(point);

    /// <summary>Scrolls so that the middle of the handle is at the pointer.</summary>
    void Follow(Vector2 point)
    {
        var way = Object.UiRect!;
        var (min, max) = way.Rect;
        var at = (way.Object.ToLocal(UiCanvas.PointFrom(way, point)) - min) / Vector2.Max(max - min, Vector2.One);
        var length = Length;
        var share = (at[Along] - length / 2) / MathF.Max(1 - length, 0.01f);
        View.Position = Math.Clamp(Along == 1 ? 1 - share : share, 0, 1);
    }

    float Length
    {
        get
        {
            var whole = View.Content.ActualSize[Along];
            return whole <= 0 ? 1 : Math.Clamp(View.Object.UiRect!.ActualSize[Along] / whole, Shortest, 1);
        }
    }

    protected internal override void LateUpdate()
    {
        var length = Length;
        var start = Math.Clamp(View.Position, 0, 1) * (1 - length);
        if (Along == 1) start = 1 - length - start;
        var (min, max) = (Handle.AnchorMin, Handle.AnchorMax);
        min[Along] = start;
        max[Along] = start + length;
        (Handle.AnchorMin, Handle.AnchorMax) = (min, max);
        if (Handle.Object.ActiveSelf != length < 0.999f) Handle.Object.SetActive(length < 0.999f);
    }
}
