using System.Runtime.CompilerServices;

namespace Wickward.Game.Tests;

/// <summary>Keys as somebody pressed them, in the test room: the same every time, and they still lead where they led.</summary>
public sealed class HeroRecordings : GameWorld
{
    [Theory]
    [InlineData("climb", 120, 3, 25.5f)]
    [InlineData("tour", 372, 52.5f, 16)]
    public void LeadWhereTheyLed(string name, int frames, float x, float y)
    {
        var (first, second) = (Play(name, frames), Play(name, frames));
        Assert.Equal(first, second);
        Assert.True(Vector2.Distance(first, new(x, y)) < 1.5f, $"{first}");
    }

    Vector2 Play(string name, int frames, [CallerFilePath] string here = "")
    {
        Open(FloorVisit.TestFloor);
        var file = InputFile.Read(Path.Combine(Path.GetDirectoryName(here)!, "Recordings", name + ".input"));
        var hero = Scene.First<RLPlayerController>()!.Object;
        for (var i = 1; i <= frames; i++)
        {
            var frame = i;
            Input.Script = () => file.Play(frame);
            Frames();
        }
        var end = hero.Position;
        GameLoop.Reset();
        return end;
    }
}
