using System.Numerics;

namespace Wickward.Engine.Tests;

/// <summary>Questions to the physics world: what stands at a place, and what lies on a way.</summary>
[Collection("engine")]
public sealed class QueryTests : PhysicsWorld
{
    const int All = Physics.AllLayers;
    readonly List<Collider> m_found = [];

    string Found => string.Join(' ', m_found.Select(c => c.Object.Name));

    [Fact]
    public void Overlaps_are_exact_and_keep_their_order()
    {
        Box("a", 0, 0, 1, 1);
        Box("b", 2, 0, 1, 1, trigger: true);
        Put("c", 1, 1).Add<CircleCollider>();
        Physics.OverlapBox(new(1, 0), new(3, 1), 0, All, m_found);
        Assert.Equal("a b", Found);
        Physics.OverlapBox(new(1, 0.1f), new(3, 1), 0, All, m_found);
        Assert.Equal("a b c", Found);
        Physics.OverlapBox(new(1, 0.1f), new(3, 1), 0, All, m_found, Triggers.Leave);
        Assert.Equal("a c", Found);
        Physics.OverlapBox(new(1, 0.1f), new(3, 1), 0, All, m_found, Triggers.Only);
        Assert.Equal("b", Found);
        // A corner of the circle's box is no part of the circle.
        Physics.OverlapBox(new(0.55f, 0.55f), new(0.1f, 0.1f), 0, All, m_found);
        Assert.Equal("", Found);
        Physics.OverlapBox(new(1, 0), new(1.3f, 0.1f), 45, All, m_found);
        Assert.Equal("", Found);
        Physics.OverlapPolygon([new(0, 0), new(0, 3), new(2, 0)], All, m_found);
        Assert.Equal("a b c", Found);
        // Moving about changes no order, and is seen at once.
        m_found[0].Object.Position = new Vector2(2.5f, 0);
        m_found[1].Object.Position = new Vector2(0, 0);
        Physics.OverlapCircle(new(1.3f, 0), 0.9f, All, m_found);
        Assert.Equal("a b c", Found);
        m_found[0].Object.Layer = 5;
        Physics.OverlapCircle(new(1.3f, 0), 0.9f, 1 << 5, m_found);
        Assert.Equal("a", Found);
        Scene.Destroy(m_found[0].Object);
        Assert.False(Physics.AnyInCircle(new(1.3f, 0), 0.9f, 1 << 5));
    }

    [Theory]
    [InlineData(0, 0, 1, 0, "a 1.5")]
    [InlineData(2, 0, 1, 0, "c 2.5")]
    [InlineData(2, 0.5f, -1, 0, "")]
    [InlineData(2, 0.4f, -1, 0, "")]
    [InlineData(5, 3, 0, -1, "c 2.5")]
    [InlineData(3.5f, 0.1f, 0, -1, "ground 1.1")]
    [InlineData(3.5f, -2, 0, 1, "")]
    public void A_ray_meets_the_nearest_but_not_what_it_starts_in(float x, float y, float dx, float dy, string expected)
    {
        Box("a", 2, 0, 1, 1);
        Box("b", 3, 0, 0.2f, 0.2f, trigger: true);
        Put("c", 5, 0).Add<CircleCollider>();
        Ground("     ", "#####").ToString();
        Scene.Root.Find("ground")!.Position = new Vector2(0, -2);
        var hit = Physics.Ray(new(x, y), new(dx, dy), 10, All);
        Assert.Equal(expected, hit.Hit ? FormattableString.Invariant($"{hit.Object.Name} {hit.Distance:0.##}") : "");
    }

    [Fact]
    public void Casts_tell_where_and_from_which_side()
    {
        Ground("     ##", "     ##", "#######");
        Put("ball", 0, 5).Add<CircleCollider>();
        var hit = Physics.BoxCast(new(2, 1.51f), new(1, 1), 0, Vector2.UnitX, 10, All);
        Assert.Equal((2.5f, new Vector2(-1, 0)), (hit.Distance, hit.Normal));
        Assert.Equal(new Vector2(5, 1.51f), hit.Point);
        hit = Physics.BoxCast(new(2, 5.2f), new(1, 1), 0, -Vector2.UnitX, 10, All);
        Assert.Equal((1, new Vector2(1, 0)), (hit.Distance, hit.Normal));
        hit = Physics.CircleCast(new(2, 4), 0.5f, -Vector2.UnitY, 10, All);
        Assert.Equal((2.5f, new Vector2(0, 1), new Vector2(2, 1)), (hit.Distance, hit.Normal, hit.Point));
        hit = Physics.CircleCast(new(0, 2), 0.5f, Vector2.UnitY, 10, All);
        Assert.Equal((2, new Vector2(0, -1)), (hit.Distance, hit.Normal));
        // The floor is no obstacle for what slides over it.
        Assert.False(Physics.BoxCast(new(2, 1.5f), new(1, 1), 0, Vector2.UnitX, 2, All).Hit);

        // Free space: solid ground counts although its surface is far away.
        Assert.False(Physics.Ray(new(6, 0.5f), Vector2.UnitY, 1, All).Hit);
        Assert.Equal(0, Physics.FreeRay(new(6, 0.5f), Vector2.UnitY, 1, All).Distance);
        Assert.True(Physics.FreeRay(new(6, 0.5f), Vector2.UnitY, 1, All).Hit);
        Assert.True(Physics.AnyInBox(new(6, 1), new(0.2f, 0.2f), 0, All));

        var all = new List<RayHit>();
        Physics.RayAll(new(-3, 5), Vector2.UnitX, 100, All, all);
        Box("near", -2, 5, 1, 1);
        Physics.RayAll(new(-3, 5), Vector2.UnitX, 100, All, all);
        Assert.Equal("near 0.5, ball 2.5", string.Join(", ", all.Select(h => FormattableString.Invariant($"{h.Object.Name} {h.Distance}"))));
    }

    [Fact]
    public void Colliders_follow_scale_in_any_direction()
    {
        var o = Put("o", 0, 0);
        var body = Body(o);
        body.GravityScale = 0;
        var box = AddBox(o, 1, 1);
        box.Offset = new Vector2(2, 0);
        var corner = Put("corner", 0, 3, o).Add<PolygonCollider>();
        corner.Points = [new(0, 0), new(3, 0), new(3, 1), new(1, 1), new(1, 3), new(0, 3)];
        Frames();
        Assert.True(box.Contains(new(2.4f, 0)) && corner.Contains(new(0.5f, 5.5f)) && !corner.Contains(new(2, 5)));

        o.LocalScale = new Vector2(-2, 1);
        Assert.Same(box, Physics.OverlapPoint(new(-4.8f, 0.4f), All));
        Assert.Same(corner, Physics.OverlapPoint(new(-5.8f, 3.5f), All));
        Assert.Null(Physics.OverlapPoint(new(-4, 5), All));
        // The solver has seen it, too.
        var stone = Put("stone", -4, 3);
        AddBox(stone, 0.5f, 0.5f);
        Body(stone);
        body.Kind = BodyKind.Kinematic;
        Frames(60);
        Assert.Equal(0.75f, stone.Position.Y, 0.02f);

        o.LocalScale = Vector2.Zero;
        Frames(3);
        Assert.Null(Physics.OverlapPoint(Vector2.Zero, All));
        Assert.True(stone.Position.Y < 0.7f && float.IsFinite(o.Position.X));
        for (var i = 1; i <= 10; i++)
        {
            o.LocalScale = new Vector2(i / 10f);
            Frames();
        }
        Assert.Same(box, Physics.OverlapPoint(new(2.4f, 0.4f), All));
    }

    [Fact]
    public void Free_space_between_tiles()
    {
        var map = Ground("#   ", "#/` ", "####");
        Assert.True(map.IsSolid(new(1.9f, 1.5f)) && !map.IsSolid(new(1.1f, 1.5f)) && map.IsSolid(new(2.1f, 1.5f)));
        Assert.True(map.IsFree(new(1, 2), new(4, 3)) && map.IsFree(new(3, 1), new(4, 2)) && map.IsFree(new(1, 1.8f), new(1.7f, 3)));
        Assert.False(map.IsFree(new(1, 1.9f), new(4, 3)) || map.IsFree(new(0.9f, 2), new(2, 3)) || map.IsFree(new(2.1f, 1.8f), new(3, 3)));
    }

    [Fact]
    public void Questions_leave_no_garbage()
    {
        for (var i = 0; i < 50; i++) Box("box", i % 10, i / 10, 0.8f, 0.8f);
        Ask();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++) Ask();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Ask()
        {
            Physics.OverlapBox(new(3, 3), new(5, 5), 20, All, m_found);
            Physics.OverlapCollider(m_found[0], All, m_found);
            Physics.Ray(new(-1, -1), Vector2.One, 20, All);
            Physics.BoxCast(new(-1, -1), Vector2.One, 0, Vector2.UnitX, 20, All);
        }
    }
}
