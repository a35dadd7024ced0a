using System.Numerics;

namespace Wickward.Engine;

/// <summary>A view of the scene that follows an object. The newest active one decides what the <see cref="Camera"/> shows.</summary>
public sealed class VirtualCamera : Component
{
    /// <summary>Share of the distance that is left after the damping time.</summary>
    const float Rest = 0.01f;

    bool m_fresh = true;
    Vector2 m_inside;

    public SceneObject? Follow { get; set; }
    public Vector2 Offset { get; set; }
    /// <summary>Seconds that the camera needs to catch up, for each axis; 0 is at once.</summary>
    public Vector2 Damping { get; set; }
    /// <summary>Half of the height of the view in units.</summary>
    public float HalfHeight { get; set; } = 9;
    /// <summary>While following a <see cref="TargetGroup"/>: half of the height to which the view may grow so that all are seen.</summary>
    public float MaxHalfHeight { get; set; }
    public float BlendSeconds { get; set; } = 0.5f;
    /// <summary>Collider whose box the view does not leave; one smaller than the view centres the camera.</summary>
    public Collider? Border { get; set; }
    /// <summary>Offset that may lead the view over the border; added after confining.</summary>
    public Vector2 OverBorder { get; set; }

    /// <summary>Middle of the view without blending and shaking.</summary>
    public Vector2 Place { get; private set; }
    internal float NeededHalfHeight { get; private set; } = 9;

    internal override void Attach()
    {
        m_fresh = true;
        Camera.Join(this);
    }

    internal override void Detach() => Camera.Leave(this);

    /// <summary>Moves to the target at once, without damping: after teleports.</summary>
    public void Snap()
    {
        m_fresh = true;
        Advance(0);
    }

    internal void Advance(float delta)
    {
        var target = Follow.IsAlive() ? Follow : Object;
        var group = Follow.IsAlive() ? Follow.Get<TargetGroup>() : null;
        group?.Gather();
        NeededHalfHeight = group == null ? HalfHeight : Math.Max(HalfHeight, Math.Min(group.HalfHeight, MaxHalfHeight));
        var wanted = target.DrawPosition + Offset;
        // The border counts before the damping: else the camera would run on and come back late.
        wanted = Confined(wanted);
        m_inside = Confined(m_fresh ? wanted : new(Near(m_inside.X, wanted.X, Damping.X, delta), Near(m_inside.Y, wanted.Y, Damping.Y, delta)));
        Place = m_inside + OverBorder;
        m_fresh = false;
    }

    Vector2 Confined(Vector2 place)
    {
        if (!Border.IsAlive() || !Border.IsActiveAndEnabled) return place;
        var (min, max) = Border.Bounds;
        return Camera.Confine(place, Camera.ViewOf(this), min, max);
    }

    static float Near(float from, float to, float seconds, float delta) =>
        seconds <= 0 ? to : to + (from - to) * MathF.Pow(Rest, delta / seconds);
}
