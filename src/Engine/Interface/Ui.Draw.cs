using System.Numerics;

namespace Wickward.Engine;

/// <summary>Drawing from the lowest canvas to the highest, parents before their children.</summary>
public static partial class Ui
{
    const string c_ring = "kit/focus", c_roundRing = "kit/focus_round";

    /// <summary>What a control adds to the brightness of its parts.</summary>
    internal static float Light { get; private set; } = 1;

    /// <summary>The control around what is drawn now, when it is switched off.</summary>
    static UiControl? s_off;
    /// <summary>Texts on pictures for "disabled" are grey instead of half seen.</summary>
    internal static bool TextIsOff => s_off?.DisabledSprite != null;

    internal static void Draw(Canvas canvas)
    {
        for (var i = 0; i < s_canvases.Count; i++)
        {
            var layer = s_canvases[i];
            if (UiCanvas.IsWorld(layer.Object)) continue;
            Draw(canvas, layer);
        }
    }

    /// <summary>One canvas with everything on it that is not a layer of its own.</summary>
    internal static void Draw(Canvas canvas, UiCanvas layer)
    {
        var alpha = AlphaAround(layer.Object);
        var masks = PushMasksAround(canvas, layer.Object.Parent);
        Draw(canvas, layer.Object, layer, alpha);
        while (masks-- > 0) canvas.PopClip();
    }

    static void Draw(Canvas canvas, SceneObject o, UiCanvas layer, float alpha)
    {
        var rect = o.UiRect;
        var children = o.Children;
        if (rect == null)
        {
            for (var i = 0; i < children.Count; i++)
                if (children[i].ActiveSelf) Draw(canvas, children[i], layer, alpha);
            return;
        }
        if (rect.Canvas is { Enabled: true } other && other != layer) return;
        if (rect.Group is { Enabled: true } group) alpha = group.IgnoreParents ? group.Alpha : alpha * group.Alpha;
        if (alpha < 0.004f) return;

        var control = rect.Control is { Enabled: true } found ? found : null;
        var off = s_off;
        if (control != null)
        {
            control.ShowState();
            if (!control.Interactable) s_off = control;
        }
        var masked = rect.Mask is { Enabled: true };
        var graphics = rect.Graphics;
        for (var i = 0; i < graphics.Length; i++)
        {
            var graphic = graphics[i];
            if (!graphic.Enabled) continue;
            var color = graphic.Color;
            graphic.Draw(canvas, color with { A = color.A * alpha * (s_off?.FadeOf(graphic) ?? 1) });
        }
        if (masked) canvas.PushClip(rect.Low, rect.High, o.DrawMatrix);
        for (var i = 0; i < children.Count; i++)
            if (children[i].ActiveSelf) Draw(canvas, children[i], layer, alpha);
        if (masked) canvas.PopClip();
        s_off = off;
        if (control == null) return;
        control.DrawOver(canvas, alpha);
        if (control == s_focused && ShowsFocus) DrawRing(canvas, rect, alpha);
    }

    /// <summary>Groups around a layer inside another canvas fade it, too.</summary>
    static float AlphaAround(SceneObject layer)
    {
        var alpha = 1f;
        if (layer.UiRect?.Group is { Enabled: true, IgnoreParents: true }) return alpha;
        for (var o = layer.Parent; o != null; o = o.Parent)
        {
            if (o.UiRect?.Group is not { Enabled: true } group) continue;
            alpha *= group.Alpha;
            if (group.IgnoreParents) return alpha;
        }
        return alpha;
    }

    static int PushMasksAround(Canvas canvas, SceneObject? o)
    {
        if (o == null) return 0;
        var masks = PushMasksAround(canvas, o.Parent);
        if (o.UiRect is not { Mask.Enabled: true } rect) return masks;
        canvas.PushClip(rect.Low, rect.High, o.DrawMatrix);
        return masks + 1;
    }

    /// <summary>Breathes a little, so that the eye finds it.</summary>
    static void DrawRing(Canvas canvas, UiRect rect, float alpha)
    {
        var size = rect.ActualSize;
        var round = MathF.Abs(size.X - size.Y) < 1 && rect.Graphics is [UiImage { Sprite: { IsSliced: false } }, ..];
        if (Pictures.Find(round ? c_roundRing : c_ring) is not { } ring) return;
        var room = new Vector2(8 + 2 * MathF.Sin((float)Time.RealNow * 5));
        canvas.Sliced(ring, rect.Low - room, rect.High + room, rect.Object.DrawMatrix, new Look(Color.White.WithAlpha(alpha)));
    }
}
