using System.Numerics;

namespace Wickward.Engine;

/// <summary>A body of the physics world; all colliders on its object and below belong to it. Colliders without a body are static.</summary>
public sealed partial class Body : Component
{
    BodyKind m_kind = BodyKind.Dynamic;
    bool m_simulated = true, m_freezeRotation;
    float m_gravityScale = 5, m_mass = 1;
    Vector2 m_velocity;

    public BodyKind Kind
    {
        get => m_kind;
        set
        {
            if (m_kind == value) return;
            m_kind = value;
            SettingsChanged();
        }
    }

    /// <summary>Factor on the world's gravity of 20.</summary>
    public float GravityScale
    {
        get => m_gravityScale;
        set
        {
            if (m_gravityScale == value) return;
            m_gravityScale = value;
            m_owedFall = 0;
        }
    }

    /// <summary>While false, the body and all its colliders are out of the world.</summary>
    public bool Simulated
    {
        get => m_simulated;
        set
        {
            if (m_simulated == value) return;
            m_simulated = value;
            RefreshPresence();
        }
    }

    /// <summary>Units a second, without the speed of what carries the body.</summary>
    [Live]
    public Vector2 Velocity
    {
        get => m_velocity;
        set
        {
            // A new vertical speed begins a new flight: what the old one still had to rise or fall is void.
            if (value.Y != m_velocity.Y) m_owedFall = m_riseTime = 0;
            m_velocity = value;
        }
    }

    /// <summary>Degrees a second.</summary>
    [Live]
    public float AngularVelocity { get; set; }

    public float Mass
    {
        get => m_mass;
        set
        {
            if (m_mass == value) return;
            m_mass = value;
            SettingsChanged();
        }
    }

    /// <summary>Share of the speed lost in a second, roughly.</summary>
    public float Drag { get; set; }
    public float AngularDrag { get; set; }

    public bool FreezeRotation
    {
        get => m_freezeRotation;
        set
        {
            if (m_freezeRotation == value) return;
            m_freezeRotation = value;
            SettingsChanged();
        }
    }

    public bool FreezeX { get; set; }
    public bool FreezeY { get; set; }

    /// <summary>Continuous collision, for the hero and for small fast bodies: neither solids nor triggers on the way are missed.</summary>
    public bool Continuous { get; set; }

    /// <summary>Draws the object between the places of the last two steps; false for objects that must be seen exactly where they are.</summary>
    public bool Smooth { get; set; } = true;

    /// <summary>Place of the object in the world; queries see a change at once.</summary>
    [Live]
    public Vector2 Position { get => Object.Position; set => Object.Position = value; }
    [Live]
    public float Rotation { get => Object.Rotation; set => Object.Rotation = value; }

    public void AddImpulse(Vector2 impulse)
    {
        if (m_kind == BodyKind.Dynamic) Velocity += impulse / m_mass;
    }

    /// <summary>Adds a force that acts over the next step.</summary>
    public void AddForce(Vector2 force) => m_force += force;

    /// <summary>Moves the body there over the next step, pushing what is in the way and carrying what stands on it.</summary>
    public void MoveTo(Vector2 position) => m_push = position - Object.Position;

    /// <summary>Whether <see cref="Rise"/> still lifts the body.</summary>
    public bool IsRising => m_riseTime > 0;

    /// <summary>
    /// Rises at this speed without weight for some time and flies on freely: exactly
    /// speed x seconds + speed² / 2 gravity high. Another vertical speed or an impulse ends it.
    /// </summary>
    public void Rise(float speed, float seconds)
    {
        Velocity = new Vector2(m_velocity.X, speed);
        m_owedFall = 0;
        m_riseTime = seconds;
    }
}
