using System.Numerics;

namespace Wickward.Engine;

/// <summary>Finding the objects of the world that react to the pointer, and the calls of all pointer listeners.</summary>
public static partial class Ui
{
    enum PointerChange { Enter, Exit, Down, Up, Click, Tap }

    /// <summary>
    /// The object under the pointer that can be tapped; its collider may be on a child. Colliders without listeners, such as zones,
    /// are passed over.
    /// </summary>
    static SceneObject? WorldAt(Vector2 canvasPoint)
    {
        var there = Scratch<Collider>.Take();
        Physics.OverlapCircle(UiCanvas.ToWorld(canvasPoint), 0, Physics.AllLayers, there);
        SceneObject? found = null;
        for (var i = 0; i < there.Count && found == null; i++) found = Tappable(there[i].Object);
        Scratch<Collider>.Give(there);
        return found;
    }

    static SceneObject? Tappable(SceneObject? o)
    {
        for (; o != null; o = o.Parent)
            if (o.Get<ITappable>() != null || o.Get<IPointerListener>() != null) return o;
        return null;
    }

    static void Tell(SceneObject? o, PointerChange change)
    {
        if (o is not { Alive: true }) return;
        var components = o.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var c = components[i];
            try
            {
                if (change == PointerChange.Tap) (c as ITappable)?.OnTap();
                else if (c is IPointerListener { } listener && c.Enabled) Tell(listener, change);
            }
            catch (Exception e) { Log.Error($"{c} pointer {change}", e); }
        }
    }

    static void Tell(IPointerListener listener, PointerChange change)
    {
        switch (change)
        {
            case PointerChange.Enter: listener.OnPointerEnter(); break;
            case PointerChange.Exit: listener.OnPointerExit(); break;
            case PointerChange.Down: listener.OnPointerDown(); break;
            case PointerChange.Up: listener.OnPointerUp(); break;
            case PointerChange.Click: listener.OnPointerClick(); break;
        }
    }
}
