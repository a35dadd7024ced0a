using System.Numerics;

namespace Wickward.Engine.Tests;

/// <summary>The smallest puppet that can stand on a foot: hips, thigh, shin, foot, and a head that turns.</summary>
static class Doll
{
    const int Hips = 0, Foot = 3, Head = 4;

    public static SkeletonData Make()
    {
        var data = new SkeletonData { Key = "doll", Parts = ["hips", "thigh", "shin", "foot", "head"] };
        data.SetSkins(new SkinData
        {
            Parts =
            [
                new() { Part = Hips, At = new(0, -40) },
                new() { Part = 1, Parent = Hips },
                new() { Part = 2, Parent = 1, At = new(0, 20), Bend = 1 },
                new() { Part = Foot, Parent = 2, At = new(0, 20), Sole = new(-6, 10, 4) },
                new() { Part = Head, Parent = Hips, At = new(0, -30), Areas = [new() { Name = "hit", Min = new(-10, -20), Max = new(10, 0) }] },
            ],
        }, []);
        data.SetClips(
        [
            Clip("once", 1, false, [Turn(Head, 0, 0)], new(0, "first"), new(.5f, "middle"), new(1, "last")),
            Clip("other", 1, false, [Turn(Head, 0, 0)], new ClipEvent(0, "first")),
            Clip("left", 1, true, [Turn(Head, 170, 170), Turn(Hips, 10, 10)]),
            Clip("right", 1, true, [Turn(Head, -170, -170), Turn(Hips, 10, 10)]),
            Clip("nod", 1, true, [Turn(Head, 90, 90)]),
            Clip("squat", 1, true, [Moved(Hips, new(-12, 0), new(9, 18)), Placed(Foot, new(5, 0))]),
        ]);
        return data;
    }

    static ClipData Clip(string name, float seconds, bool loop, ClipTrack[] tracks, params ClipEvent[] events) =>
        new() { Name = name, Duration = seconds, Loop = loop, Times = [0, seconds], Eases = [ClipEase.Line, ClipEase.Line], Tracks = tracks, Events = events };

    static ClipTrack Turn(int part, float from, float to) => new() { Part = part, Values = [from, 0, 0, 1, 1, to, 0, 0, 1, 1] };
    static ClipTrack Moved(int part, Vector2 from, Vector2 to) => new() { Part = part, Values = [0, from.X, from.Y, 1, 1, 0, to.X, to.Y, 1, 1] };
    static ClipTrack Placed(int part, Vector2 at) => new() { Part = part, Placed = true, Values = [at.X, at.Y, 0, 1, 1, at.X, at.Y, 0, 1, 1] };
}
