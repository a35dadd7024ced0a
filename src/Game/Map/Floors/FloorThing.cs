using System.Text.Json;

namespace Wickward.Game;

/// <summary>A placed object of a floor: what it is, where it stands, and the fields that differ from its template.</summary>
public sealed class FloorThing(string use, float x, float y)
{
    public string Use { get; } = use;
    /// <summary>Place of its feet; the middle of the cell for what floats.</summary>
    public float X { get; } = x;
    public float Y { get; } = y;

    /// <summary>Name by which others refer to it as "@name".</summary>
    public string? Name { get; init; }
    public bool Flip { get; init; }
    /// <summary>Turn in degrees, counter-clockwise.</summary>
    public float Turn { get; init; }
    public float Scale { get; init; } = 1;
    public string? Skin { get; init; }
    /// <summary>Size in tiles, for what can be stretched or repeated.</summary>
    public float? Size { get; init; }
    /// <summary>Hangs under a ceiling.</summary>
    public bool Hangs { get; init; }
    /// <summary>The area that reacts.</summary>
    public FloorArea? Zone { get; init; }
    public Vector2[] Path { get; init; } = [];

    /// <summary>Monsters that may come here, with their weights; null for everything that is no spawn point.</summary>
    public IReadOnlyDictionary<string, int>? Pool { get; init; }
    /// <summary>Place in the order in which monsters get the higher ranks, from 1; 0 = as its turn comes.</summary>
    public int Lead { get; internal set; }
    /// <summary>The fight to which it belongs, as a door or as a monster of a wave.</summary>
    public FloorFight? Fight { get; init; }
    public int Wave { get; init; } = -1;

    /// <summary>Fields by their names in the code.</summary>
    public IReadOnlyDictionary<string, JsonElement> Fields { get; init; } = new Dictionary<string, JsonElement>();
    /// <summary>Place in the file that tells of it: "objects[3]".</summary>
    public string Source { get; init; } = "rows";

    public string? Text(string field) => Fields.TryGetValue(field, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;
    public float? Number(string field) => Fields.TryGetValue(field, out var value) && value.ValueKind == JsonValueKind.Number ? value.GetSingle() : null;
    public override string ToString() => FormattableString.Invariant($"{Use} at {X}, {Y}");
}
