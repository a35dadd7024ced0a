using System.Numerics;

namespace Wickward.Engine.Tests;

/// <summary>A canvas of 1920 x 1080 and short ways to put things on it.</summary>
public abstract class UiWorld : TestWorld
{
    protected SceneObject Canvas { get; }

    protected UiWorld()
    {
        UiCanvas.Window = new(1920, 1080);
        Canvas = NewCanvas("canvas", 0);
    }

    protected static SceneObject NewCanvas(string name, int order)
    {
        var o = new SceneObject(name);
        o.Add<UiCanvas>().Order = order;
        return o;
    }

    /// <summary>A picture of this size, placed from the middle of its parent.</summary>
    protected static SceneObject Box(string name, SceneObject parent, float x = 0, float y = 0, float width = 100, float height = 100)
    {
        var o = new SceneObject(name, parent);
        var rect = o.Add<UiRect>();
        rect.Size = new(width, height);
        rect.Anchored = new(x, y);
        o.Add<UiImage>();
        return o;
    }

    protected static (SceneObject Object, Func<int> Clicks) ButtonAt(string name, SceneObject parent, float x = 0, float y = 0)
    {
        var o = Box(name, parent, x, y);
        var clicks = 0;
        o.Add<Button>().Clicked += () => clicks++;
        return (o, () => clicks);
    }

    /// <summary>Where an element lies on the canvas: left, bottom, width, height.</summary>
    protected static string Place(SceneObject o)
    {
        var rect = o.Get<UiRect>()!;
        var (min, size) = (rect.CanvasPosition + rect.Rect.Min, rect.ActualSize);
        return FormattableString.Invariant($"{min.X:0.#} {min.Y:0.#} {size.X:0.#} {size.Y:0.#}");
    }
}
