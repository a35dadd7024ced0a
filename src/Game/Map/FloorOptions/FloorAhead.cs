using System.Collections;

namespace Wickward.Game;

/// <summary>Loads the next floors and their templates while the player chooses, a little each frame, so that the chosen one appears quickly.</summary>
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
            // Reported when the player really goes there.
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
