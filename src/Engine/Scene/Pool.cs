using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Objects of one template that come and go often: shots, coins, sparks. Given back they sleep and are taken again, so their
/// components wake once and begin anew in OnEnable. Those that were destroyed with their level are left out.
/// </summary>
public sealed class Pool(Template template)
{
    readonly Stack<SceneObject> m_free = [];

    public Pool(string template) : this(Template.Load(template)) { }

    /// <summary>Made before they are needed.</summary>
    public void Prepare(int count, SceneObject? parent = null)
    {
        while (m_free.Count < count) m_free.Push(Scene.InstantiateInactive(template, parent));
    }

    /// <summary>Awake and enabled, as the template stands.</summary>
    public SceneObject Take(SceneObject? parent = null, Vector2? at = null)
    {
        var o = TakeInactive(parent, at);
        o.SetActive(true);
        return o;
    }

    /// <summary>Still asleep, for what has to be told first.</summary>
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

    /// <summary>Falls asleep at once and waits to be taken again. Giving twice is harmless, and so is giving what never woke.</summary>
    public void Give(SceneObject? o)
    {
        if (!o.IsAlive() || m_free.Contains(o)) return;
        o.SetActive(false);
        m_free.Push(o);
    }
}
