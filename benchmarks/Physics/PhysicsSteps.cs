using System.Numerics;
using BenchmarkDotNet.Attributes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Wickward.Engine.Benchmarks;

/// <summary>A step of 300 bodies that lie, roll and fall in a pit: our physics, with contacts and triggers, compared with the bare library.</summary>
[MemoryDiagnoser, ShortRunJob]
public class PhysicsSteps
{
    const int Bodies = 300;

    World m_world = null!;

    static Vector2 Place(int i) => new(1.5f + i % 30 * 0.6f, 1.5f + i / 30 * 0.6f);

    [GlobalSetup(Target = nameof(Bare))]
    public void FillBare()
    {
        m_world = new World(new nkast.Aether.Physics2D.Common.Vector2(0, -100));
        var ground = m_world.CreateBody();
        ground.CreateLoopShape([new(0, 0), new(20, 0), new(20, 20), new(21, 20), new(21, -1), new(-1, -1), new(-1, 20), new(0, 20)]);
        ground.IgnoreCCD = true;
        for (var i = 0; i < Bodies; i++)
        {
            var body = m_world.CreateBody(new(Place(i).X, Place(i).Y), 0, BodyType.Dynamic);
            body.SleepingAllowed = false;
            if (i % 3 == 0) body.CreateRectangle(0.4f, 0.4f, 1, default);
            else body.CreateCircle(0.2f, 1);
        }
        for (var i = 0; i < 300; i++) m_world.Step(1 / 60f);
    }

    [GlobalSetup(Target = nameof(Ours))]
    public void FillOurs()
    {
        GameLoop.Reset();
        var map = new GroundMap(22, 21);
        for (var y = 0; y < 21; y++)
            for (var x = 0; x < 22; x++)
                if (y == 0 || x is 0 or 21) map.Set(x, y, GroundTile.Full);
        new SceneObject("ground") { Position = new Vector2(-1, -1) }.Add<GroundCollider>().Build(map);
        for (var i = 0; i < Bodies; i++)
        {
            var o = new SceneObject("body") { Position = Place(i) };
            o.Add<Body>();
            if (i % 3 == 0) o.Add<BoxCollider>().Size = new Vector2(0.4f);
            else o.Add<CircleCollider>().Radius = 0.2f;
        }
        for (var i = 0; i < 300; i++) GameLoop.Frame(1 / 60f);
    }

    [Benchmark(Baseline = true)]
    public void Bare() => m_world.Step(1 / 60f);

    [Benchmark]
    public void Ours() => GameLoop.Frame(1 / 60f);
}
