using System.Numerics;
using System.Runtime.CompilerServices;
using nkast.Aether.Physics2D.Dynamics;

namespace Wickward.Engine;

/// <summary>Converts between our types and those of the physics library; vectors look the same in memory.</summary>
static class SolverTypes
{
    public const float Radians = MathF.PI / 180;

    public static nkast.Aether.Physics2D.Common.Vector2 ToSolver(this Vector2 v) => Unsafe.BitCast<Vector2, nkast.Aether.Physics2D.Common.Vector2>(v);
    public static Vector2 ToOurs(this nkast.Aether.Physics2D.Common.Vector2 v) => Unsafe.BitCast<nkast.Aether.Physics2D.Common.Vector2, Vector2>(v);

    public static void SetLayer(this Fixture fixture, int layer)
    {
        var (own, others) = ((Category)(1 << layer), (Category)Layers.SolidWith(layer).Bits);
        if (fixture.CollisionCategories != own) fixture.CollisionCategories = own;
        if (fixture.CollidesWith != others) fixture.CollidesWith = others;
    }

    /// <summary>Takes the fixture off its body. While that is out of the world, the fixture is only marked and removed when the body comes back.</summary>
    public static void Drop(this Fixture fixture)
    {
        if (fixture.Body?.World != null) fixture.Body.Remove(fixture);
        fixture.Tag = null;
    }

    /// <summary>A point of the world in units of a body at this place, turned by this angle.</summary>
    public static Vector2 SeenFrom(this Vector2 point, Vector2 place, float sin, float cos)
    {
        var to = point - place;
        return new Vector2(to.X * cos + to.Y * sin, to.Y * cos - to.X * sin);
    }
}
