using System.Text.Json;

namespace Wickward.Game;

/// <summary>Monsters that come in waves while doors shut the hero in.</summary>
public sealed class FloorFight(string key, string end)
{
    /// <summary>Key that starts the fight.</summary>
    public string Key { get; } = key;
    /// <summary>Key sent after the last wave: it opens the doors and brings the reward.</summary>
    public string End { get; } = end;
    public FloorArea? Zone { get; init; }
    public List<FloorThing> Doors { get; } = [];
    public List<FloorWave> Waves { get; } = [];
    public IReadOnlyDictionary<string, JsonElement> Fields { get; init; } = new Dictionary<string, JsonElement>();
    public string Source { get; init; } = "";
}
