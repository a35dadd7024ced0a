using System.Text.Json;

namespace Wickward.Game;

/// <summary>Monsters that come in waves while doors shut the hero in.</summary>
public sealed class FloorFight(string key, string end)
{
    /// <summary>Starts it.</summary>
    public string Key { get; } = key;
    /// <summary>Sent after the last wave: opens the doors, brings the reward.</summary>
    public string End { get; } = end;
    public FloorArea? Zone { get; init; }
    public List<FloorThing> Doors { get; } = [];
    public List<FloorWave> Waves { get; } = [];
    public IReadOnlyDictionary<string, JsonElement> Fields { get; init; } = new Dictionary<string, JsonElement>();
    public string Source { get; init; } = "";
}
