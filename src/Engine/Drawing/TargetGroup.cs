using System.Numerics;

namespace Wickward.Engine;

/// <summary>Several objects to be kept in view: a <see cref="VirtualCamera"/> that follows this one sees them all.</summary>
public sealed class TargetGroup : Component
{
    readonly List<(SceneObject Target, float Weight, float Radius)> m_targets = [];

    /// <summary>Half of the height in which all targets are seen.</summary>
    public float HalfHeight { get; private set; }

    public void Add(SceneObject target, float weight = 1, float radius = 0)
    {
        Remove(target);
        m_targets.Add((target, weight, radius));
    }

    public void Remove(SceneObject target)
    {
        for (var i = m_targets.Count - 1; i >= 0; i--) if (m_targets[i].Target == target) m_targets.RemoveAt(i);
    }

    /// <summary>Puts the object into the weighted middle of all living targets.</summary>
    internal void Gather()
    {
        Vector2 sum = default, min = new(float.MaxValue), max = new(float.MinValue);
        var weights = 0f;
        for (var i = m_targets.Count - 1; i >= 0; i--)
        {
            var (target, weight, radius) = m_targets[i];
            if (!target.IsAlive()) { m_targets.RemoveAt(i); continue; }
            if (!target.ActiveInTree) continue;
            var at = target.DrawPosition;
            sum += at * weight;
            weights += weight;
            min = Vector2.Min(min, at - new Vector2(radius));
            max = Vector2.Max(max, at + new Vector2(radius));
        }
        if (weights <= 0) return;
        var middle = sum / weights;
        Object.Position = middle;
        var far = Vector2.Max(max - middle, middle - min);
        HalfHeight = Math.Max(far.Y, far.X * Camera.Window.Y / Camera.Window.X);
    }
}
