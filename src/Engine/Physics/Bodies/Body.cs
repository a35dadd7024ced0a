using System.Numerics;

namespace Wickward.Engine;

/// <summary>A body of the physics world; all colliders on its object and below belong to it. Colliders without a body are static.</summary>
public sealed partial class Body : Component
{
    BodyKind _kind = BodyKind.Dynamic;
    bool _simulated = true, _freezeRotation;
    float _gravityScale = 5, _mass = 1;
    Vector2 _velocity;

    public BodyKind Kind
    {
        get => _kind;
        set
        {
            if (_kind == value) return;
            _kind = value;
            SettingsChanged();
        }
    }

    /// <summary>Factor on the world's gravity of 20.</summary>
    public float GravityScale
    {
        get => _gravityScale;
        set
        {
            if (_gravityScale == value) return;
            _gravityScale = value;
            _owedFall = 0;
        }
    }

    /// <summary>Off takes the body and all its colliders out of the world.</summary>
    public bool Simulated
    {
        get => _simulated;
        set
        {
            if (_simulated == value) return;
            _simulated = value;
            RefreshPresence();
        }
    }

    /// <summary>Units a second. On what carries it, the own movement only.</summary>
    [Live]
    public Vector2 Velocity
    {
        get => _velocity;
        set
        {
            // Another vertical speed is a new flight: nothing of the old one is left to fall.
            if (value.Y != _velocity.Y) _owedFall = _riseTime = 0;
            _velocity = value;
        }
    }

    /// <summary>Degrees a second.</summary>
    [Live]
    public float AngularVelocity { get; set; }

    public float Mass
    {
        get => _mass;
        set
        {
            if (_mass == value) return;
            _mass = value;
            SettingsChanged();
        }
    }

    /// <summary>Share of the speed lost in a second, roughly.</summary>
    public float Drag { get; set; }
    public float AngularDrag { get; set; }

    public bool FreezeRotation
    {
        get => _freezeRotation;
        set
        {
            if (_freezeRotation == value) return;
            _freezeRotation = value;
            SettingsChanged();
        }
    }

    public bool FreezeX { get; set; }
    public bool FreezeY { get; set; }

    /// <summary>Continuous collision, for the hero and for fast small things: also their triggers miss nothing on their way.</summary>
    public bool Continuous { get; set; }

    /// <summary>Drawn between its last two steps. Off for what has to be seen exactly where it is.</summary>
    public bool Smooth { get; set; } = true;

    /// <summary>Seen by the next query.</summary>
    [Live]
    public Vector2 Position { get => Object.Position; set => Object.Position = value; }
    [Live]
    public float Rotation { get => Object.Rotation; set => Object.Rotation = value; }

    public void AddImpulse(Vector2 impulse)
    {
        if (_kind == BodyKind.Dynamic) Velocity += impulse / _mass;
    }

    /// <summary>Acts over the next step.</summary>
    public void AddForce(Vector2 force) => _force += force;

    /// <summary>Goes there over the next step, pushing what is in the way and carrying what stands on it.</summary>
    public void MoveTo(Vector2 position) => _push = position - Object.Position;

    /// <summary>
    /// Rises at this speed without weight for some time and flies on freely: exactly
    /// speed x seconds + speed² / 2 gravity high. Another vertical speed or an impulse ends it.
    /// </summary>
    public void Rise(float speed, float seconds)
    {
        Velocity = new Vector2(_velocity.X, speed);
        _owedFall = 0;
        _riseTime = seconds;
    }
}
