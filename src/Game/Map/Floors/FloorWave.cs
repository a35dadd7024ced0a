using System.Text.Json;

namespace Wickward.Game;

/// <summary>Monsters that come in together.</summary>
public sealed class FloorWave
{
    public List<FloorThing> Monsters { get; } = [];
    /// <summary>Fields of the wave: readySpawnTime, startKey, endKey, mapObjects.</summary>
    public Dictionary<string, JsonElement> Fields { get; } = [];
    public string? Text(string field) => Fields.TryGetValue(field, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;
}
