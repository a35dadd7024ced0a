using System.Numerics;

namespace Wickward.Engine;

/// <summary>Tweens of interface elements. They run in game time like all others; popups need <see cref="Tween.SetUnscaled"/>.</summary>
public static partial class Tweens
{
    static readonly TweenProperty s_anchored = TweenProperty.Of<UiRect>(r => r.Anchored, (r, v) => r.Anchored = v);
    static readonly TweenProperty s_size = TweenProperty.Of<UiRect>(r => r.Size, (r, v) => r.Size = v);
    static readonly TweenProperty s_graphicTint = TweenProperty.Of<UiGraphic>(g => g.Color, (g, v) => g.Color = v);
    static readonly TweenProperty s_graphicAlpha = TweenProperty.Of<UiGraphic>(g => g.Color.A, (g, v) => g.Color = g.Color.WithAlpha(v));
    static readonly TweenProperty s_fill = TweenProperty.Of<UiImage>(i => i.Fill, (i, v) => i.Fill = v);
    static readonly TweenProperty s_groupAlpha = TweenProperty.Of<UiGroup>(g => g.Alpha, (g, v) => g.Alpha = v);

    public static Tween MoveAnchored(this UiRect r, Vector2 to, float seconds) => Start(r, s_anchored, new(to, 0, 0), seconds);
    public static Tween Resize(this UiRect r, Vector2 to, float seconds) => Start(r, s_size, new(to, 0, 0), seconds);
    public static Tween Tint(this UiGraphic g, Color to, float seconds) => Start(g, s_graphicTint, TweenProperty.Pack(to), seconds);
    public static Tween Fade(this UiGraphic g, float alpha, float seconds) => Start(g, s_graphicAlpha, new(alpha), seconds);
    public static Tween Fill(this UiImage i, float to, float seconds) => Start(i, s_fill, new(to), seconds);
    public static Tween Fade(this UiGroup g, float alpha, float seconds) => Start(g, s_groupAlpha, new(alpha), seconds);
}
