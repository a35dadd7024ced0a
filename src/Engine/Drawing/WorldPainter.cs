using System.Numerics;

namespace Wickward.Engine;

/// <summary>Draws everything of the world that the camera sees, from the back to the front.</summary>
static class WorldPainter
{
    static readonly DrawOrder s_top = new();

    public static void Draw(Canvas canvas)
    {
        canvas.UseWorld(Camera.Position, Camera.PixelsPerUnit);
        foreach (var renderer in GameLoop.Renderers)
        {
            if (renderer.IsInView && (renderer is WorldCanvas || !renderer.Object.IsOnCanvas)) Add(renderer, renderer.Order, renderer.Object.NearestDrawGroup);
        }
        Draw(canvas, s_top);
    }

    static void Add(Component item, int order, DrawGroup? group)
    {
        if (group == null) { s_top.Add(item, order, item.Object.TreeIndex); return; }
        // The first visible part adds its group to the groups around it.
        if (group.Parts.IsEmpty) Add(group, group.Order, group.Outer ?? group.Object.Parent?.NearestDrawGroup);
        group.Parts.Add(item, order, item.Object.TreeIndex);
    }

    static void Draw(Canvas canvas, DrawOrder parts)
    {
        foreach (var item in parts.Sorted())
        {
            if (item is Renderer renderer) { renderer.Show(canvas); continue; }
            var group = (DrawGroup)item;
            group.Begin(canvas);
            Draw(canvas, group.Parts);
            group.End(canvas);
        }
        parts.Clear();
    }
}
