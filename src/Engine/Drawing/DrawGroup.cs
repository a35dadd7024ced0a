namespace Wickward.Engine;

/// <summary>A subtree that is drawn in one piece, in its own order.</summary>
public abstract class DrawGroup : Component
{
    /// <summary>Place of the whole subtree among its neighbours.</summary>
    public int Order { get; set; }

    /// <summary>Visible renderers and groups of the subtree in this frame.</summary>
    internal readonly DrawOrder Parts = new();
    /// <summary>Another group on the same object, around this one.</summary>
    internal DrawGroup? Outer;

    internal override void Attach()
    {
        Outer = Object.DrawGroup;
        Object.DrawGroup = this;
    }

    internal override void Detach()
    {
        if (Object.DrawGroup == this) Object.DrawGroup = Outer;
        else
        {
            for (var group = Object.DrawGroup; group != null; group = group.Outer) if (group.Outer == this) group.Outer = Outer;
        }
        Outer = null;
        Parts.Clear();
    }

    internal virtual void Begin(Canvas canvas) { }
    internal virtual void End(Canvas canvas) { }
}

/// <summary>Draws a subtree in one piece, so that nothing else comes between its parts.</summary>
public sealed class SortingGroup : DrawGroup;

/// <summary>Fades a subtree as one picture: nothing shines through the parts in front.</summary>
public sealed class FadeGroup : DrawGroup
{
    public float Alpha { get; set; } = 1;
    internal override void Begin(Canvas canvas) => canvas.PushGroup(Alpha);
    internal override void End(Canvas canvas) => canvas.PopGroup();
}
