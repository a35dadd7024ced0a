using System.Numerics;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>Checks the way to the exit, and all places on the floor that the hero must be able to reach or to leave.</summary>
sealed partial class FloorCheck
{
    IEnumerable<(int X, int Y)> Cells(IEnumerable<FloorThing> doors) =>
        doors.SelectMany(door => Enumerable.Range(0, m_kinds.Of(door).Shut).Select(i => ((int)door.X, (int)door.Y + i)));

    void CheckWay()
    {
        Vector2 begin = m_floor.StartPlace!.Value, exit = m_floor.ExitPlace!.Value;
        var closed = m_floor.Things.Where(thing => m_kinds.Of(thing).Shut > 0).ToList();
        var keys = new HashSet<string>();
        HeroReach reach;
        HashSet<int> safe;
        int start, end;
        // Doors with keys open one after the other, as each lets the hero reach further keys.
        while (true)
        {
            reach = new(m_floor, m_kinds, Cells(closed));
            (start, end) = (reach.StandAt(begin.X, begin.Y), reach.StandAt(exit.X, exit.Y));
            if (start < 0 || end < 0)
            {
                Say("start or exit has no ground below");
                return;
            }
            safe = reach.Walk(start);
            var found = FindKeys(reach, safe);
            if (closed.RemoveAll(door => KeyOf(door) is { } key && found.Contains(key) && !keys.Contains(key)) == 0) break;
            keys.UnionWith(found);
        }
        if (!safe.Contains(end))
        {
            var far = safe.MaxBy(i => reach.Stands[i].Places.Last);
            Say($"the exit cannot be reached with wall climb and double jump; furthest place: x {(reach.Stands[far].Places.Last + 1) / 5f:0}, y {reach.Stands[far].Level}");
        }
        else
        {
            var weak = new HeroReach(m_floor, m_kinds, Cells(closed), weak: true);
            if (!weak.Walk(start).Contains(end)) Hint("the exit needs a perfect jump: with 85 % of speed and height it cannot be reached");
        }
        if (closed.Exists(door => m_kinds.Of(door).WantsDash)) Hint("an energy door opens only to the dash: never on the main way");
        CheckGoods(reach, safe);
        CheckTraps(reach, start, end);
        var plain = new HeroReach(m_floor, m_kinds, Cells(closed), airJump: false, climb: false);
        var ways = plain.Walk(plain.StandAt(begin.X, begin.Y));
        Facts.Add($"single jumps alone reach {(ways.Contains(plain.StandAt(exit.X, exit.Y)) ? "the exit" : $"{100 * ways.Count / Math.Max(safe.Count, 1)} % of the stands")}");
        var stops = CheckFights(closed);
        Measure(reach, safe, start, end, stops);
    }

    /// <summary>The key that opens a door: its own, or that of a deactivation that removes it.</summary>
    string? KeyOf(FloorThing door) => door.Text("m_key") ?? m_floor.Things.Find(thing => thing.Use == "deactivation" && thing.Fields.TryGetValue("m_objects", out var list) && list.EnumerateArray().Any(name => name.GetString() == $"@{door.Name}"))?.Text("m_key");

    HashSet<string> FindKeys(HeroReach reach, HashSet<int> safe)
    {
        var found = new HashSet<string>();
        foreach (var thing in m_floor.Things)
        {
            if (thing.Wave >= 0 || m_kinds.Of(thing).Shut > 0) continue;
            var keys = Keys(thing).Where(key => key.Sent).Select(key => key.Key).ToList();
            if (keys.Count == 0) continue;
            var (x, y) = thing.Zone is { } zone ? (zone.Middle.X, zone.Bottom + 1) : (thing.X, thing.Y + 0.5f);
            if (reach.Touches(safe, x, y, 1.5f)) found.UnionWith(keys);
        }
        foreach (var fight in m_floor.Fights)
            if (fight.Zone is not { } zone || reach.Touches(safe, zone.Middle.X, zone.Bottom + 0.5f, zone.Size.X / 2)) found.Add(fight.End);
        return found;
    }

    void CheckGoods(HeroReach reach, HashSet<int> safe)
    {
        foreach (var thing in m_floor.Things)
        {
            var height = thing.Y + (thing.Use == "coin" ? 0 : 0.5f);
            if ((thing.Pool != null || m_kinds.Of(thing).IsGood) && !reach.Touches(safe, thing.X, height, thing.Pool != null ? 1.5f : 0.8f))
                Say($"{thing.Use} cannot be reached at {Place(thing.X, thing.Y)}");
            if (thing.Pool == null || !thing.Pool.Keys.Any(name => m_kinds.Of(name).Walks)) continue;
            var stand = reach.StandAt(thing.X, thing.Y);
            if (stand >= 0 && reach.Stands[stand].Places.Count is < 34 and var count) Hint($"{thing.Use} has only {Text(count / 5f)} units to walk at {Place(thing.X, thing.Y)}: it will stand there");
        }
    }

    void CheckTraps(HeroReach reach, int start, int end)
    {
        var wide = reach.Walk(start, hurt: true);
        if (!wide.Contains(end)) return;
        var home = reach.BackTo(end, wide);
        foreach (var i in wide.Except(home).Order())
        {
            var stand = reach.Stands[i];
            Say(FormattableString.Invariant($"the hero is trapped at x {stand.Places.First / 5f:0} to {(stand.Places.Last + 1) / 5f:0}, y {stand.Level}{(stand.Hurts ? ": a pit without a way out" : "")}"));
        }
    }
}
