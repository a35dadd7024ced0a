using System.Numerics;

namespace Wickward.Engine;

/// <summary>A shape that touches. It follows the object's scale, also negative and growing from 0.</summary>
public abstract class Collider : Component
{
    public bool IsTrigger { get; set; }
    public Vector2 Offset { get; set; }
    public float Friction { get; set; } = 0.4f;
    public float Bounce { get; set; }
    public float Density { get; set; } = 1;
    public Body? Body => throw new NotImplementedException();
    /// <summary>World box around the shape.</summary>
    public (Vector2 Min, Vector2 Max) Bounds => throw new NotImplementedException();
    public bool Contains(Vector2 point) => throw new NotImplementedException();
    public Vector2 ClosestPoint(Vector2 point) => throw new NotImplementedException();
    public bool IsTouching(Collider other) => throw new NotImplementedException();
}

public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set; } = Vector2.One;
}

public sealed class CircleCollider : Collider
{
    public float Radius { get; set; } = 0.5f;
}

/// <summary>Any outline; concave ones are cut into convex pieces.</summary>
public sealed class PolygonCollider : Collider
{
    public Vector2[] Points { get; set; } = [];
}

/// <summary>A line along ground: solid from both sides, hollow inside.</summary>
public sealed class EdgeCollider : Collider
{
    public Vector2[] Points { get; set; } = [];
    public bool Closed { get; set; }
}
