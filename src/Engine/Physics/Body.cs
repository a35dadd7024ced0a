using System.Numerics;

namespace Wickward.Engine;

public enum BodyKind { Static, Kinematic, Dynamic }

/// <summary>A body of the physics world; all colliders on its object and below belong to it. Colliders without a body are static.</summary>
public sealed class Body : Component
{
    public BodyKind Kind { get; set; } = BodyKind.Dynamic;
    /// <summary>Factor on the world's gravity of 20.</summary>
    public float GravityScale { get; set; } = 5;
    /// <summary>Off takes the body and all its colliders out of the world.</summary>
    public bool Simulated { get; set; } = true;
    public Vector2 Velocity { get; set; }
    /// <summary>Degrees a second.</summary>
    public float AngularVelocity { get; set; }
    public float Mass { get; set; } = 1;
    public float Drag { get; set; }
    public float AngularDrag { get; set; }
    public bool FreezeRotation { get; set; }
    public bool FreezeX { get; set; }
    public bool FreezeY { get; set; }
    /// <summary>Continuous collision, for the hero and for fast small things.</summary>
    public bool Continuous { get; set; }
    /// <summary>Seen by the next query.</summary>
    public Vector2 Position { get; set; }
    public float Rotation { get; set; }
    public void AddImpulse(Vector2 impulse) => throw new NotImplementedException();
    public void AddForce(Vector2 force) => throw new NotImplementedException();
    public void AddTorque(float torque) => throw new NotImplementedException();
    /// <summary>Kinematic movement over the next step, which pushes and carries.</summary>
    public void MoveTo(Vector2 position) => throw new NotImplementedException();
    public bool IsTouching(Body other) => throw new NotImplementedException();
    public bool IsTouching(int layers) => throw new NotImplementedException();
}
