using System.Collections;

namespace Wickward.Game;

/// <summary>
/// While the player chooses, everything that stands in the floors ahead is fetched and read, a little each frame: then the next floor is
/// there as soon as the mask has closed.
/// </summary>
static class FloorAhead
{
    public static IEnumerator IRead(List<string> floors)
    {
        var read = new HashSet<string>();
        foreach (var key in floors)
        {
            if (!FloorFile.Exists(key)) continue;
            var bundle = LevelBundles.Load(key);
            while (!bundle.IsDone)
            {
                yield return null;
                bundle.Advance(Time.RealDelta);
            }
            // Whoever really goes there is told.
            if (bundle.Error != null) continue;
            var floor = FloorFile.Load(key);
            yield return null;
            foreach (var thing in floor.Things.Concat(floor.Fights.SelectMany(static fight => fight.Waves).SelectMany(static wave => wave.Monsters)))
                foreach (var name in thing.Pool?.Keys ?? [thing.Use])
                {
                    if (!read.Add(name)) continue;
                    _ = Template.Check(name);
                    yield return null;
                }
        }
    }
}
