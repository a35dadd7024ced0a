using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Wickward.Engine.Benchmarks;

/// <summary>A physics step of a busy floor: walkers with their sense and hit boxes, shots, pickups, rays.</summary>
[MemoryDiagnoser, ShortRunJob]
public class BusyFloor
{
    readonly List<Body> m_walkers = [], m_shots = [];
    readonly List<Collider> m_found = [];
    int m_step;

    [GlobalSetup]
    public void Fill()
    {
        GameLoop.Reset();
        var map = new GroundMap(90, 30);
        for (var y = 0; y < 30; y++)
            for (var x = 0; x < 90; x++)
                if (y == 0 || x is 0 or 89 || y % 5 == 0 && x / 6 % 2 == y / 5 % 2) map.Set(x, y, GroundTile.Full);
        new SceneObject("ground").Add<GroundCollider>().Build(map);
        for (var i = 0; i < 15; i++)
        {
            var o = new SceneObject("walker") { Position = new Vector2(4 + i * 5, 1) };
            var body = o.Add<Body>();
            (body.FreezeRotation, body.FollowsGround) = (true, true);
            (o.Add<BoxCollider>().Size, o.Get<BoxCollider>()!.Offset) = (new Vector2(0.8f, 1.6f), new Vector2(0, 0.8f));
            for (var j = 0; j < 3; j++)
            {
                var zone = new SceneObject("zone", o) { Position = o.Position + new Vector2(0, 1) }.Add<BoxCollider>();
                (zone.Size, zone.IsTrigger) = (new Vector2(1 + j * 4, 2), true);
            }
            m_walkers.Add(body);
        }
        for (var i = 0; i < 60; i++)
        {
            var o = new SceneObject("shot") { Position = new Vector2(3 + i * 1.4f, 2 + i % 5 * 5) };
            var body = o.Add<Body>();
            (body.Kind, body.Velocity) = (BodyKind.Kinematic, new Vector2(i % 2 == 0 ? 12 : -12, 0));
            (o.Add<CircleCollider>().Radius, o.Get<CircleCollider>()!.IsTrigger) = (0.2f, true);
            m_shots.Add(body);
        }
        for (var i = 0; i < 100; i++)
        {
            var coin = new SceneObject("coin") { Position = new Vector2(2 + i * 0.8f, 7) }.Add<CircleCollider>();
            coin.IsTrigger = true;
        }
        for (var i = 0; i < 300; i++) Step();
    }

    [Benchmark]
    public void Step()
    {
        var back = m_step++ / 60 % 2 == 0 ? 1 : -1;
        foreach (var walker in m_walkers)
        {
            walker.Velocity = new Vector2(4 * back, walker.Velocity.Y);
            Physics.Ray(walker.Position + Vector2.UnitY, new Vector2(back, 0), 1, 1);
            Physics.OverlapCircle(walker.Position, 3, 1, m_found);
        }
        if (m_step % 60 == 0)
            foreach (var shot in m_shots) shot.Velocity = -shot.Velocity;
        GameLoop.Frame(1 / 60f);
    }
}
