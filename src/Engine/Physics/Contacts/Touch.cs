using System.Numerics;

namespace Wickward.Engine;

/// <summary>A spot where a body is in touch with something solid. The normal points away from the other.</summary>
public readonly record struct Touch(Collider Own, Collider Other, Vector2 Point, Vector2 Normal);
