using System.Numerics;

namespace Wickward.Engine.Tests;

/// <summary>A physics world with things to put into it.</summary>
public abstract class PhysicsWorld : TestWorld
{
    /// <summary>Writes down what happens to its object.</summary>
    protected sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];
        public Action<string, Collider>? Then { get; set; }
        public Vector2 Normal, Relative, Point;

        /// <summary>What was heard since the last time, without stays.</summary>
        public string News
        {
            get
            {
                var text = string.Join(' ', Heard.Where(h => !h.StartsWith("stay")));
                Heard.Clear();
                return text;
            }
        }

        void Note(string what, Collider other)
        {
            Heard.Add($"{what}:{other.Object.Name}");
            Then?.Invoke(what, other);
        }

        protected internal override void OnTriggerEnter(Collider other) => Note("enter", other);
        protected internal override void OnTriggerStay(Collider other) => Note("stay", other);
        protected internal override void OnTriggerExit(Collider other) => Note("exit", other);

        protected internal override void OnCollisionEnter(Collision collision)
        {
            (Normal, Relative, Point) = (collision.Normal, collision.RelativeVelocity, collision.Point);
            Note("hit", collision.Other);
        }

        protected internal override void OnCollisionStay(Collision collision) => Note("stay-hit", collision.Other);
        protected internal override void OnCollisionExit(Collision collision) => Note("part", collision.Other);
    }

    protected static SceneObject Put(string name, float x, float y, SceneObject? parent = null)
    {
        var o = new SceneObject(name, parent) { Position = new Vector2(x, y) };
        return o;
    }

    protected static T Box<T>(string name, float x, float y, float width, float height, bool trigger = false) where T : Component, new()
    {
        var o = Put(name, x, y);
        var c = o.Add<T>();
        AddBox(o, width, height, trigger);
        return c;
    }

    protected static BoxCollider Box(string name, float x, float y, float width, float height, bool trigger = false) =>
        AddBox(Put(name, x, y), width, height, trigger);

    protected static BoxCollider AddBox(SceneObject o, float width, float height, bool trigger = false)
    {
        var box = o.Add<BoxCollider>();
        (box.Size, box.IsTrigger) = (new Vector2(width, height), trigger);
        return box;
    }

    protected static Body Body(SceneObject o, BodyKind kind = BodyKind.Dynamic)
    {
        var body = o.Add<Body>();
        body.Kind = kind;
        return body;
    }

    /// <summary>Two circles and a box on them, as walkers have; feet at the given height.</summary>
    protected static Body Walker(float x, float y)
    {
        var o = Put("walker", x, y);
        var body = o.Add<Body>();
        (body.FreezeRotation, body.Continuous, body.FollowsGround) = (true, true, true);
        foreach (var side in new[] { -0.15f, 0.15f })
        {
            var foot = o.Add<CircleCollider>();
            (foot.Radius, foot.Offset, foot.Friction) = (0.25f, new Vector2(side, 0.25f), 0);
        }
        var trunk = o.Add<BoxCollider>();
        (trunk.Size, trunk.Offset, trunk.Friction) = (new Vector2(0.78f, 1.3f), new Vector2(0, 0.95f), 0);
        return body;
    }

    /// <summary>Ground from rows of a floor, top to bottom; the lower left corner is at 0, 0.</summary>
    protected static GroundMap Ground(params string[] rows)
    {
        var map = new GroundMap(rows.Max(r => r.Length), rows.Length);
        for (var y = 0; y < rows.Length; y++)
        {
            for (var x = 0; x < rows[^(y + 1)].Length; x++)
            {
                var sign = rows[^(y + 1)][x];
                if (sign == '|') map.Set(x, y, GroundTile.Full, 1);
                else map.Set(x, y, sign switch { '#' => GroundTile.Full, '/' => GroundTile.Rising, '`' => GroundTile.Falling, _ => GroundTile.Air });
            }
        }
        Put("ground", 0, 0).Add<GroundCollider>().Build(map);
        if (rows.Any(r => r.Contains('|'))) Put("wall", 0, 0).Add<GroundCollider>().Build(map, 1);
        return map;
    }
}
