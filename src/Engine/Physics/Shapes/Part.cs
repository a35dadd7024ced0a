using System.Numerics;

namespace Wickward.Engine;

/// <summary>Which queries find a part of a collider.</summary>
[Flags]
enum PartUse
{
    /// <summary>The part has an inside, for overlaps.</summary>
    Area = 1,
    /// <summary>The part has a surface, for rays and casts.</summary>
    Surface = 2,
    /// <summary>The surface is hit only from its right side: the outline of ground, which has no back.</summary>
    Front = 4,
}

/// <summary>A convex piece of a collider, as given and as it stands in the world.</summary>
sealed partial class Part(Collider owner, int corners, PartUse use = PartUse.Area | PartUse.Surface)
{
    public readonly Collider Owner = owner;
    public readonly PartUse Use = use;
    public readonly Vector2[] Local = new Vector2[corners];
    public readonly Vector2[] World = new Vector2[corners];
    public float LocalRadius, Radius;
    public Vector2 Min, Max;
    /// <summary>The part has no size, because it is scaled to 0 or flat, and takes part in nothing.</summary>
    public bool Vanished;
    /// <summary>Place in the <see cref="PartTable"/>, -1 outside.</summary>
    public int Slot = -1;

    public Convex Shape => new(World, Radius);

    public void Place(in Matrix3x2 matrix)
    {
        var size = matrix.GetDeterminant();
        var last = World.Length - 1;
        // A mirrored shape runs the other way round.
        for (var i = 0; i <= last; i++) World[size < 0 ? last - i : i] = Vector2.Transform(Local[i], matrix);
        Radius = LocalRadius == 0 ? 0
            : LocalRadius * MathF.Sqrt(MathF.Max(matrix.M11 * matrix.M11 + matrix.M12 * matrix.M12, matrix.M21 * matrix.M21 + matrix.M22 * matrix.M22));
        (Min, Max) = (World[0], World[0]);
        for (var i = 1; i <= last; i++)
        {
            Min = Vector2.Min(Min, World[i]);
            Max = Vector2.Max(Max, World[i]);
        }
        Min -= new Vector2(Radius);
        Max += new Vector2(Radius);
        Vanished = IsNothing(MathF.Abs(size));
    }

    bool IsNothing(float size)
    {
        const float least = 1e-5f;
        if (World.Length == 1) return Radius < 1e-3f;
        if (World.Length == 2) return Vector2.DistanceSquared(World[0], World[1]) < least;
        if (size < least) return true;
        var area = 0f;
        for (var i = 2; i < World.Length; i++)
        {
            var (a, b) = (World[i - 1] - World[0], World[i] - World[0]);
            area += a.X * b.Y - a.Y * b.X;
        }
        return area < least || !float.IsFinite(area);
    }
}
