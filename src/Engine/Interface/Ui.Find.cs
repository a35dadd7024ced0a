using System.Numerics;

namespace Wickward.Engine;

/// <summary>What lies under a place of the canvas.</summary>
public static partial class Ui
{
    /// <summary>Topmost element at a place on the canvas.</summary>
    public static UiGraphic? At(Vector2 canvasPoint) => Find(canvasPoint, out _);

    /// <summary>Blocked: an element is there but a popup or a tutorial keeps it from being used.</summary>
    static UiGraphic? Find(Vector2 canvasPoint, out bool blocked)
    {
        Layout();
        var hit = FindOn(canvasPoint, world: false) ?? FindOn(canvasPoint, world: true);
        blocked = hit == null ? TopModal != null : !CanReach(hit.Object);
        return blocked ? null : hit;
    }

    /// <summary>All canvases of the screen lie above those in the world.</summary>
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

    /// <summary>Groups and masks around a canvas that is a layer inside another one.</summary>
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

    /// <summary>Children lie above their parents, later ones above earlier ones.</summary>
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

    /// <summary>The object that answers for an element: the nearest control or listener upwards.</summary>
    static SceneObject? Answering(SceneObject? o)
    {
        for (; o != null; o = o.Parent)
            if (o.UiRect?.Control is { Enabled: true } || o.Get<IPointerListener>() != null) return o;
        return null;
    }
}
