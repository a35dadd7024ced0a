using System.Numerics;

namespace Wickward.Engine;

/// <summary>Finding the element at a place of the canvas.</summary>
public static partial class Ui
{
    /// <summary>Topmost element at a place on the canvas; null when there is none that can be used.</summary>
    public static UiGraphic? At(Vector2 canvasPoint) => Find(canvasPoint, out _);

    /// <summary>Topmost element at a place; <paramref name="blocked"/> when a popup or a tutorial keeps what is there from being used.</summary>
    static UiGraphic? Find(Vector2 canvasPoint, out bool blocked)
    {
        Layout();
        var hit = FindOn(canvasPoint, world: false) ?? FindOn(canvasPoint, world: true);
        blocked = hit == null ? TopModal != null : !CanReach(hit.Object);
        return blocked ? null : hit;
    }

    /// <summary>Searches the canvases of the screen or those in the world, from the highest down.</summary>
    static UiGraphic? FindOn(Vector2 canvasPoint, bool world)
    {
        for (var i = s_canvases.Count - 1; i >= 0; i--)
        {
            var canvas = s_canvases[i];
            if (UiCanvas.IsWorld(canvas.Object) != world) continue;
            var point = world ? UiCanvas.ToWorld(canvasPoint) : canvasPoint;
            if (LetsIn(canvas.Object, point) && FindBelow(canvas.Object, point, canvas) is { } hit) return hit;
        }
        return null;
    }

    /// <summary>Whether the groups and masks around a canvas inside another one let taps through to this point.</summary>
    static bool LetsIn(SceneObject canvas, Vector2 point)
    {
        for (var o = canvas.Parent; o != null; o = o.Parent)
        {
            if (o.UiRect is not { } rect) continue;
            if (rect.Group is { Enabled: true, BlocksInput: false }) return false;
            if (rect.Mask is { Enabled: true } && !rect.Covers(point)) return false;
        }
        return true;
    }

    /// <summary>Searches an object and all below it; children are above their parents, and later ones above earlier ones.</summary>
    static UiGraphic? FindBelow(SceneObject o, Vector2 point, UiCanvas canvas)
    {
        if (!o.ActiveSelf) return null;
        var rect = o.UiRect;
        if (rect != null)
        {
            if (rect.Canvas != null && rect.Canvas != canvas) return null;
            if (rect.Group is { Enabled: true, BlocksInput: false }) return null;
            if (rect.Mask is { Enabled: true } && !rect.Covers(point)) return null;
        }
        var children = o.Children;
        for (var i = children.Count - 1; i >= 0; i--)
            if (FindBelow(children[i], point, canvas) is { } hit) return hit;
        if (rect == null) return null;
        for (var i = rect.Graphics.Length - 1; i >= 0; i--)
        {
            var graphic = rect.Graphics[i];
            if (graphic is { Enabled: true, TakesInput: true } && rect.Covers(point)) return graphic;
        }
        return null;
    }

    static bool IsBelow(SceneObject? o, SceneObject parent)
    {
        for (; o != null; o = o.Parent)
            if (o == parent) return true;
        return false;
    }

    /// <summary>The object that gets the input of an element: the nearest one upwards with a control or listener.</summary>
    static SceneObject? Answering(SceneObject? o)
    {
        for (; o != null; o = o.Parent)
            if (o.UiRect?.Control is { Enabled: true } || o.Get<IPointerListener>() != null) return o;
        return null;
    }
}
