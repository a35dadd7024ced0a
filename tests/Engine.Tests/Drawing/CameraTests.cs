using System.Numerics;

namespace Wickward.Engine.Tests;

public sealed class CameraTests : TestWorld
{
    public CameraTests() => Camera.Window = new(1600, 900);

    public override void Dispose()
    {
        Camera.Window = new(1920, 1080);
        base.Dispose();
    }

    static VirtualCamera Follow(SceneObject target, float blend = 0)
    {
        var camera = new SceneObject("camera").Add<VirtualCamera>();
        (camera.Follow, camera.BlendSeconds) = (target, blend);
        return camera;
    }

    [Theory]
    [InlineData(1600, 900, 32, 18)]
    [InlineData(3840, 1080, 64, 18)]
    [InlineData(1024, 768, 24, 18)]
    [InlineData(600, 900, 24, 36)]
    public void ShowsEighteenUnitsButNeverLessThanItsWidth(int width, int height, float wide, float high)
    {
        Camera.Window = new(width, height);
        Assert.Equal(new Vector2(wide, high), Camera.View);
        Assert.Equal(Vector2.Zero, Camera.ToScreen(Camera.Position + new Vector2(-wide, high) / 2));
    }

    [Theory]
    [InlineData(0, 0, 16, 9)]
    [InlineData(50, 5, 50, 9)]
    [InlineData(500, 500, 84, 21)]
    public void StaysInsideItsBorder(float x, float y, float seenX, float seenY)
    {
        var border = new SceneObject("border") { Position = new(50, 15) }.Add<BoxCollider>();
        (border.Size, border.IsTrigger) = (new(100, 30), true);
        var camera = Follow(new SceneObject("hero") { Position = new(x, y) });
        camera.Border = border;
        Frames();
        Assert.Equal(new Vector2(seenX, seenY), Camera.Position);
    }

    [Fact]
    public void ASmallRoomIsCentred()
    {
        var border = new SceneObject("border") { Position = new(10, 5) }.Add<BoxCollider>();
        (border.Size, border.IsTrigger) = (new(20, 100), true);
        Follow(new SceneObject("hero") { Position = new(18, 5) }).Border = border;
        Frames();
        Assert.Equal(new Vector2(10, 5), Camera.Position);
    }

    [Fact]
    public void TheNewestCameraTakesOverAndGivesBack()
    {
        Follow(new SceneObject("hero"));
        Frames();
        var other = Follow(new SceneObject("door") { Position = new(60, 0) }, blend: 1);
        Frames(30);
        Assert.InRange(Camera.Position.X, 25, 35);
        Frames(40);
        Assert.Equal(60, Camera.Position.X);
        other.Object.SetActive(false);
        Frames(2);
        Assert.Equal(0, Camera.Position.X);
    }

    [Fact]
    public void PushesRefreshInsteadOfAddingUpAndRunWhileTheGameStands()
    {
        Follow(new SceneObject("hero"));
        Frames();
        Time.Scale = 0;
        float once = 0, often = 0;
        Camera.Shake(1.5f);
        for (var i = 0; i < 30; i++) { Frames(); once = Math.Max(once, Camera.Position.Length()); }
        Assert.Equal(Vector2.Zero, Camera.Position);
        for (var i = 0; i < 30; i++) { Camera.Shake(1.5f); Camera.Shake(0.1f); Frames(); often = Math.Max(often, Camera.Position.Length()); }
        Assert.True(once > 0.05f);
        Assert.InRange(often, once * 0.9f, once * 1.5f);
    }
}
