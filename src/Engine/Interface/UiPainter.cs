using System.Numerics;

namespace Wickward.Engine;

/// <summary>Draws the elements of a canvas, parents before their children.</summary>
static class UiPainter
{
    const string Ring = "kit/focus", RoundRing = "kit/focus_round";
    /// <summary>Brightness of the control under the mouse.</summary>
    const float Hover = 1.1f;

    /// <summary>The control around what is drawn now, if it cannot be used.</summary>
    static UiControl? s_off;

    /// <summary>Brightness that the control around what is drawn now gives its parts.</summary>
    public static float Light { get; private set; } = 1;
    /// <summary>Whether text is drawn grey, as on controls with a picture for "disabled"; on others it fades.</summary>
    public static bool TextIsOff => s_off?.DisabledSprite != null;

    /// <summary>Draws a canvas with everything on it, except canvases inside, which are drawn by themselves.</summary>
    public static void Draw(Canvas canvas, UiCanvas layer)
    {
        var depth = canvas.Depth;
        if (BeginAround(canvas, layer.Object.Parent)) Draw(canvas, layer.Object, layer);
        canvas.Depth = depth;
    }

    /// <summary>Applies the groups and masks around a canvas inside another one; false when those hide it completely.</summary>
    static bool BeginAround(Canvas canvas, SceneObject? o)
    {
        if (o == null) return true;
        if (!BeginAround(canvas, o.Parent)) return false;
        if (o.UiRect is not { } rect) return true;
        if (rect.Group is { Enabled: true } group)
        {
            if (group.Alpha < 0.004f) return false;
            if (group.Alpha < 1) canvas.PushGroup(group.Alpha);
        }
        BeginMask(canvas, rect);
        return true;
    }

    static void Draw(Canvas canvas, SceneObject o, UiCanvas layer)
    {
        var rect = o.UiRect;
        if (rect == null)
        {
            if (o.RendererOnCanvas != null) Draw(canvas, o.RendererOnCanvas);
            DrawChildren(canvas, o, layer);
            return;
        }
        if (rect.Canvas is { Enabled: true } other && other != layer) return;
        var group = rect.Group is { Enabled: true, Alpha: < 1 } fading ? fading : null;
        if (group?.Alpha < 0.004f) return;
        if (group != null) canvas.PushGroup(group.Alpha);

        var (off, light) = (s_off, Light);
        var control = rect.Control is { Enabled: true } found ? found : null;
        if (control != null)
        {
            control.ShowState();
            if (!control.Interactable) s_off = control;
            else if (control == Ui.Hovered) Light = Hover;
        }
        foreach (var graphic in rect.Graphics)
            if (graphic.Enabled) Draw(canvas, graphic);
        if (o.RendererOnCanvas != null) Draw(canvas, o.RendererOnCanvas);
        // Drawn before the children, so that signs of keys and numbers on the edge stay above the ring.
        if (control != null && Ui.ShowsFocusOn(control)) DrawRing(canvas, rect);
        var masked = BeginMask(canvas, rect);
        DrawChildren(canvas, o, layer);
        if (masked) EndMask(canvas, rect);
        (s_off, Light) = (off, light);
        control?.DrawOver(canvas);
        if (group != null) canvas.PopGroup();
    }

    static void DrawChildren(Canvas canvas, SceneObject o, UiCanvas layer)
    {
        var children = o.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].ActiveSelf) Draw(canvas, children[i], layer);
    }

    static void Draw(Canvas canvas, UiGraphic graphic)
    {
        var color = graphic.Color;
        if (s_off != null) color = color with { A = color.A * s_off.FadeOf(graphic) };
        if (color.A <= 0) return;
        var depth = canvas.Depth;
        try { graphic.Draw(canvas, color); }
        catch (Exception e)
        {
            canvas.Depth = depth;
            if (!graphic.IsBroken) Log.Error($"{graphic} Draw", e);
            graphic.IsBroken = true;
        }
    }

    static void Draw(Canvas canvas, Renderer renderer)
    {
        if (renderer.Enabled && renderer.Color.A > 0) renderer.Show(canvas);
    }

    static bool BeginMask(Canvas canvas, UiRect rect)
    {
        if (rect.Mask is not { Enabled: true } mask) return false;
        if (mask.Shape == null) canvas.PushClip(rect.Low, rect.High, rect.Object.DrawMatrix);
        else canvas.PushMask(mask.Shape, rect.Low, rect.High, rect.Object.DrawMatrix);
        return true;
    }

    static void EndMask(Canvas canvas, UiRect rect)
    {
        if (rect.Mask!.Shape == null) canvas.PopClip();
        else canvas.PopGroup();
    }

    /// <summary>Draws the ring of the focus, whose size pulses a little to catch the eye.</summary>
    static void DrawRing(Canvas canvas, UiRect rect)
    {
        var size = rect.ActualSize;
        var round = MathF.Abs(size.X - size.Y) < 1 && rect.Control!.Picture is { Sprite.IsSliced: false };
        if (Pictures.Find(round ? RoundRing : Ring) is not { } ring) return;
        var room = new Vector2(11 + 2 * MathF.Sin((float)Time.RealNow * 5));
        canvas.Sliced(ring, rect.Low - room, rect.High + room, rect.Object.DrawMatrix, new(Color.White.WithAlpha(Ui.KeyLight)));
    }
}
