using System.Numerics;

namespace Wickward.Engine.Tests;

public class ScenePlacementTests : TestWorld
{
    static void Near(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < 1e-4f, $"{expected} {actual}");

    [Fact]
    public void Children_follow_their_parents_also_mirrored_and_turned()
    {
        var body = new SceneObject("body") { LocalPosition = new(10, 0), LocalRotation = 90, LocalScale = new(-2, 2) };
        var arm = new SceneObject("arm", body) { LocalPosition = new(1, 0), LocalRotation = 30 };
        Near(new(10, -2), arm.Position);
        Assert.Equal((60f, new Vector2(-2, 2)), (arm.Rotation, arm.WorldScale));
        Near(arm.ToWorld(new(1, 0)), Vector2.Transform(new(1, 0), arm.LocalToWorld));
        Near(new(3, 4), arm.ToLocal(arm.ToWorld(new(3, 4))));

        arm.Position = new(7, 7);
        arm.Rotation = 45;
        Near(new(7, 7), arm.Position);
        Assert.Equal(45, arm.Rotation, 1e-3);

        var before = arm.PlacementVersion;
        Assert.Equal(before, arm.PlacementVersion);
        body.LocalPosition += Vector2.UnitX;
        Assert.NotEqual(before, arm.PlacementVersion);
        Near(new(8, 7), arm.Position);

        arm.SetParent(null, keepWorld: true);
        Near(new(8, 7), arm.Position);
        Assert.Equal((45f, new Vector2(-2, 2)), (MathF.Round(arm.Rotation, 3), arm.LocalScale));
        arm.DrawOffset = new(1, 0);
        arm.Parent = body;
        body.DrawOffset = new(0, 1);
        Near(new(9, 8), arm.DrawPosition);
    }

    [Fact]
    public void A_child_taken_out_of_a_dying_parent_lives_on()
    {
        var parent = new SceneObject("parent");
        var (kept, lost) = (new SceneObject("kept", parent), new SceneObject("lost", parent));
        Scene.Destroy(parent);
        kept.Parent = null;
        Frames();
        Assert.Equal((true, false), (kept.IsAlive(), lost.IsAlive()));
        Assert.Equal([kept], Scene.Root.Children);
        Assert.Throws<InvalidOperationException>(() => kept.Parent = new SceneObject("below", kept));
    }
}
