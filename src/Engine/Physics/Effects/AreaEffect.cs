using System.Numerics;

namespace Wickward.Engine;

/// <summary>An effect on every dynamic body inside the triggers of its object.</summary>
public abstract class AreaEffect : Component
{
    static readonly List<Collider> s_inside = [];
    static readonly List<Body> s_done = [];

    public LayerMask Layers { get; set; } = Physics.AllLayers;

    internal override void Attach() => Physics.AreaEffects.Add(this);
    internal override void Detach() => Physics.AreaEffects.Remove(this);

    /// <summary>Called for each body inside, once a step before it moves.</summary>
    private protected abstract void Act(Body body, Collider area);

    internal void Step()
    {
        s_done.Clear();
        for (var area = Object.FirstCollider; area != null; area = area.Next)
        {
            if (!area.Present) continue;
            Physics.OverlapCollider(area, Layers, s_inside, Triggers.Leave);
            foreach (var c in s_inside)
            {
                var body = c.Holder;
                if (body.Kind != BodyKind.Dynamic || s_done.Contains(body)) continue;
                s_done.Add(body);
                Act(body, area);
            }
        }
    }

    /// <summary>Slows a body down as if the air were thicker.</summary>
    private protected static void Slow(Body body, float drag)
    {
        if (drag > 0) body.Velocity /= 1 + Time.Step * drag;
    }
}
