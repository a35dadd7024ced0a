using System.Numerics;

namespace Wickward.Engine.Tests;

/// <summary>Contacts between bodies: which of them hear of each other, and when.</summary>
[Collection("engine")]
public sealed class ContactTests : PhysicsWorld
{
    [Theory]
    [InlineData(BodyKind.Static, BodyKind.Static)]
    [InlineData(BodyKind.Static, BodyKind.Kinematic)]
    [InlineData(BodyKind.Kinematic, BodyKind.Kinematic)]
    [InlineData(BodyKind.Dynamic, BodyKind.Static)]
    [InlineData(BodyKind.Dynamic, BodyKind.Dynamic)]
    public void Triggers_notice_every_kind_of_body(BodyKind one, BodyKind two)
    {
        var trap = Put("trap", 0, 0);
        Body(trap, one).GravityScale = 0;
        var trigger = AddBox(trap, 2, 2, trigger: true);
        var (ear, other) = (trap.Add<Ear>(), Put("box", 5, 0));
        Body(other, two).GravityScale = 0;
        // The collider hangs below: its body hears, too.
        var box = AddBox(Put("part", 5, 0, other), 1, 1);
        var otherEar = other.Add<Ear>();
        Frames(2);
        Assert.Equal("", ear.News + otherEar.News);

        other.Position = new Vector2(1, 0);
        Frames(3);
        Assert.Equal(["enter:part", "stay:part", "stay:part"], ear.Heard);
        Assert.Equal("enter:trap", otherEar.News);
        ear.Heard.Clear();

        trigger.Enabled = false;
        Frames();
        Assert.Equal("exit:part", ear.News);
        trigger.Enabled = true;
        Frames();
        Assert.Equal("enter:part", ear.News);
        // Off and on again within one step is not overlooked.
        trap.SetActive(false);
        trap.SetActive(true);
        Frames();
        Assert.Equal("exit:part enter:part", ear.News);

        box.Object.Parent!.Get<Body>()!.Simulated = false;
        Frames();
        Assert.Equal("exit:part", ear.News);
        other.Get<Body>()!.Simulated = true;
        Frames();
        Scene.Destroy(other);
        Frames(2);
        Assert.Equal("enter:part exit:part", ear.News);
    }

    [Fact]
    public void A_collider_can_become_a_trigger_and_solid_again_during_a_touch()
    {
        var floor = Box<Ear>("floor", 0, 0, 10, 1);
        var stone = Put("stone", 0, 1.01f);
        var body = Body(stone);
        var box = AddBox(stone, 1, 1);
        Frames(5);
        Assert.Equal("hit:stone", floor.News);
        Assert.Equal(new Vector2(0, -1), floor.Normal);
        box.IsTrigger = true;
        Frames(2);
        Assert.Equal("enter:stone part:stone", string.Join(' ', floor.News.Split(' ').Order()));
        Assert.True(stone.Position.Y < 1);
        body.Velocity = Vector2.Zero;
        stone.Position = new Vector2(0, 1.01f);
        box.IsTrigger = false;
        Frames(3);
        Assert.Equal("exit:stone hit:stone", string.Join(' ', floor.News.Split(' ').Order()));
        Scene.Destroy(stone);
        Frames(2);
        Assert.Equal("part:stone", floor.News);
    }

    [Fact]
    public void A_collision_tells_how_hard_and_from_where()
    {
        Ground("#    ", "#    ", "#####");
        var ball = Put("ball", 3, 1.7f);
        var body = Body(ball);
        (body.GravityScale, body.Velocity) = (0, new Vector2(-20, 0));
        var circle = ball.Add<CircleCollider>();
        (circle.Bounce, circle.Friction) = (1, 0);
        var ear = ball.Add<Ear>();
        Frames(10);
        Assert.Equal("hit:ground part:ground", ear.News);
        Assert.Equal(new Vector2(1, 0), ear.Normal);
        Assert.Equal(-20, ear.Relative.X, 0.01f);
        Assert.Equal(1, ear.Point.X, 0.05f);
        Assert.Equal(20, body.Velocity.X, 0.1f);
    }

    [Fact]
    public void A_fast_shot_misses_nothing_and_meets_the_wall_first()
    {
        for (var i = 0; i < 30; i++)
        {
            var shot = Put("shot", i * 0.05f, 0);
            var body = Body(shot, BodyKind.Kinematic);
            body.Velocity = new Vector2(110, 0);
            AddBox(shot, 0.2f, 0.2f, trigger: true);
            var ear = shot.Add<Ear>();
            ear.Then = (_, other) => { if (other.Object.Name == "wall") Scene.Destroy(shot); };
            Box("behind", 10.8f, 0, 0.3f, 2);
            Box("wall", 10, 0, 0.3f, 2);
            Box("before", 9.2f, 0, 0.1f, 2, trigger: true);
            Frames(10);
            Assert.Equal("enter:before", ear.Heard[0]);
            Assert.Equal("enter:wall", ear.Heard.Last());
            GameLoop.Reset();
        }
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.78f)]
    public void Solids_do_not_pass_thin_walls(float size)
    {
        for (var i = 0; i < 20; i++)
        {
            Box("wall", 10, 0, 0.3f, 4);
            var stone = Put("stone", i * 0.07f, 0);
            var body = Body(stone);
            (body.GravityScale, body.Velocity) = (0, new Vector2(110, 0));
            stone.Add<CircleCollider>().Radius = size;
            Frames(15);
            Assert.True(stone.Position.X < 10, $"{i}: {stone.Position}");
            GameLoop.Reset();
        }
    }

    [Fact]
    public void Layers_and_single_pairs_can_be_told_to_ignore_each_other()
    {
        try
        {
            Physics.SetLayers(t =>
            {
                t.Name(1, "hero");
                t.Name(2, "ground");
                t.Solid(1, 2);
                t.Touch(1, 3);
            });
            Assert.Equal(6, Layers.Mask("hero", "ground").Bits);
            Assert.Contains("hero", Assert.Throws<ArgumentException>(() => Layers.Mask("heroo")).Message);
            var floor = Box<Ear>("floor", 0, 0, 10, 1);
            floor.Object.Layer = 2;
            var zone = Box<Ear>("zone", 0, 1, 10, 3, trigger: true);
            zone.Object.Layer = 3;
            var stone = Put("stone", 0, 1.02f);
            stone.Layer = 1;
            Body(stone);
            var box = AddBox(stone, 1, 1);
            Frames(5);
            Assert.Equal("hit:stone enter:stone", floor.News + " " + zone.News);
            Assert.Equal(1, stone.Position.Y, 0.05f);

            Physics.IgnoreCollision(box, floor.Get<BoxCollider>()!, true);
            Frames(5);
            Assert.Equal("part:stone", floor.News);
            stone.Layer = 4;
            Frames();
            Assert.Equal("exit:stone", zone.News);
        }
        finally
        {
            Physics.SetLayers(t =>
            {
                for (var a = 0; a < 32; a++)
                    for (var b = a; b < 32; b++) t.Solid(a, b);
            });
        }
    }
}
