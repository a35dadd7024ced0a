using System.Numerics;

namespace Wickward.Engine.Tests;

/// <summary>Hinges, water and wind, and how bodies are drawn between two steps.</summary>
[Collection("engine")]
public sealed class EffectTests : PhysicsWorld
{
    [Fact]
    public void A_lever_swings_within_its_limits()
    {
        var lever = Put("lever", 0, 0);
        lever.Rotation = 42;
        var body = Body(lever);
        AddBox(lever, 0.2f, 2).Offset = new Vector2(0, 1);
        var hinge = lever.Add<Hinge>();
        (hinge.UseLimits, hinge.Lower, hinge.Upper) = (true, 0, -80);
        (body.AngularDrag, body.GravityScale) = (0.5f, 0);
        Frames(2);
        body.AngularVelocity = -600;
        Frames(120);
        Assert.Equal(42 - 80, lever.Rotation, 2.5f);
        Assert.True(lever.Position.Length() < 0.02f);
        lever.SetActive(false);
        lever.SetActive(true);
        Frames(2);
        body.AngularVelocity = 600;
        Frames(120);
        Assert.Equal(42, lever.Rotation, 2.5f);
    }

    [Fact]
    public void Water_carries_and_wind_pushes()
    {
        var water = Box<Buoyancy>("water", 0, 0, 10, 10, trigger: true);
        (water.SurfaceLevel, water.Drag) = (3, 5);
        var crate = Put("crate", 0, -3);
        AddBox(crate, 1, 1);
        var body = Body(crate);
        Frames(600);
        Assert.Equal(3, crate.Position.Y, 0.05f);

        var wind = Box<AreaForce>("wind", 0, 5, 10, 10, trigger: true);
        wind.Force = new Vector2(4, 0);
        wind.Layers = 1 << 3;
        Frames(30);
        Assert.Equal(0, body.Velocity.X, 0.01f);
        wind.Layers = 1;
        Frames(30);
        Assert.True(body.Velocity.X > 0.3f);
    }

    [Fact]
    public void Bodies_are_drawn_on_their_way_and_teleports_are_not()
    {
        var o = Put("o", 0, 0);
        var body = Body(o, BodyKind.Kinematic);
        body.Velocity = new Vector2(6, 0);
        var child = Put("child", 0, 1, o);
        Body(child, BodyKind.Kinematic);
        Frames(2);
        var last = o.DrawPosition.X;
        for (var i = 0; i < 20; i++)
        {
            Frames(1, 1 / 144f);
            Assert.Equal(6 / 144f, o.DrawPosition.X - last, 0.001f);
            Assert.Equal(o.DrawPosition.X, child.DrawPosition.X, 0.001f);
            last = o.DrawPosition.X;
        }
        o.Position = new Vector2(50, 0);
        Frames(1, 1 / 1000f);
        Assert.Equal(50, o.DrawPosition.X, 0.15f);
    }

    /// <summary>Many bodies end where they ended before. The garbage of a step is looked at on the way: it has to stay small.</summary>
    [Fact]
    public void The_same_start_leads_to_the_same_end()
    {
        var first = Tumble(out _);
        GameLoop.Reset();
        Assert.Equal(first, Tumble(out var garbage));
        Assert.True(garbage < 2000, $"{garbage} bytes a step");

        static string Tumble(out long garbage)
        {
            Chance.Seed(5);
            Ground("#                    #", "#                    #", "#                    #", "#####/#######`#####/##");
            for (var i = 0; i < 300; i++)
            {
                var o = Put("o", Chance.Range(2f, 20f), 5 + i * 0.1f);
                var body = o.Add<Body>();
                body.Velocity = new Vector2(Chance.Range(-5f, 5f), 0);
                if (i % 3 == 0) AddBox(o, 0.4f, 0.4f, trigger: i % 2 == 0);
                else o.Add<CircleCollider>().Radius = 0.2f;
            }
            Frames(200);
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frames(100);
            garbage = (GC.GetAllocatedBytesForCurrentThread() - before) / 100;
            return string.Join('\n', Scene.Root.Children.Select(c => $"{c.Position} {c.Rotation}"));
        }
    }
}
