using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Keeps objects of one template that come and go often: shots, coins, sparks. Given back, they are deactivated and used again, so their
/// components get Awake once and must begin anew in OnEnable. Objects that were destroyed with their level are left out.
/// </summary>
public sealed class Pool(Template template)
{
    readonly Stack<SceneObject> m_free = [];

    public Pool(string template) : this(Template.Load(template)) { }

    /// <summary>Makes objects before they are needed.</summary>
    public void Prepare(int count, SceneObject? parent = null)
    {
        while (m_free.Count < count) m_free.Push(Scene.InstantiateInactive(template, parent));
    }

    /// <summary>An active object, placed as in the template.</summary>
    public SceneObject Take(SceneObject? parent = null, Vector2? at = null)
    {
        var o = TakeInactive(parent, at);
        o.SetActive(true);
        return o;
    }

    /// <summary>An inactive object, for setting it up before its OnEnable.</summary>
    public SceneObject TakeInactive(SceneObject? parent = null, Vector2? at = null)
    {
        while (m_free.TryPop(out var o))
        {
            if (!o.Alive) continue;
            var original = template.Prototype;
            o.SetParent(parent, keepWorld: false);
            o.LocalPosition = original.LocalPosition;
            o.LocalRotation = original.LocalRotation;
            o.LocalScale = original.LocalScale;
            if (at is { } place) o.Position = place;
            return o;
        }
        return Scene.InstantiateInactive(template, parent, at);
    }

    /// <summary>Deactivates an object and keeps it for the next use. Giving one twice is harmless, and so is giving one that was never active.</summary>
    public void Give(SceneObject? o)
    {
        if (!o.IsAlive() || m_free.Contains(o)) return;
        o.SetActive(false);
        m_free.Push(o);
    }
}
