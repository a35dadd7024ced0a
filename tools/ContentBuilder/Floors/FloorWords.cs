using System.Text.RegularExpressions;

namespace Wickward.ContentBuilder;

/// <summary>What the floor check knows of the things that stand on floors.</summary>
static partial class FloorWords
{
    /// <summary>Templates without a picture.</summary>
    public static readonly HashSet<string> Plain =
    [
        "trigger", "activation", "deactivation", "trigger-by-child", "camera-offset", "camera-zoom", "camera-path", "background", "weather",
        "boss-range", "cut-scene", "object-spawner",
    ];

    /// <summary>Width and height; 1.2 x 1.9 for all others.</summary>
    public static readonly Dictionary<string, (float Width, float Height)> Sizes = new()
    {
        ["w1-soldier"] = (1.6f, 2.4f),
        ["w1-hatchet"] = (1.8f, 1.4f),
        ["w1-blade"] = (1.8f, 1.2f),
        ["w1-flamelock"] = (1.6f, 2.2f),
        ["boss-lighthouse"] = (4, 6.6f),
    };

    /// <summary>How high they bring the hero.</summary>
    public static readonly Dictionary<string, int> Lifts = new() { ["obj-spring"] = 12, ["obj-lamp-magic"] = 12, ["obj-wind-cloud"] = 14, ["light-beam"] = 14, ["cloud-fan"] = 14 };

    /// <summary>Solid until their key comes, with their height.</summary>
    public static readonly Dictionary<string, int> Shut = new() { ["door"] = 4, ["door-key"] = 5, ["door-key-new"] = 4, ["iron-door"] = 4, ["energy-door"] = 4 };

    public static readonly HashSet<string> Gates = ["obj-gate", "teleport-mask", "obj-pipe", "teleport-pipe"];
    public static readonly HashSet<string> Senders = ["trigger", "trigger-reward", "trigger-progression", "trigger-by-child", "obj-plate", "press-group", "key"];
    /// <summary>They turn at ledges, so they need a way.</summary>
    public static readonly HashSet<string> Walkers = ["w1-sword", "w1-soldier", "w1-maiden", "w3-wolves", "w3-zombie"];

    [GeneratedRegex("platform|elevator|^lift$|island|moveable-ground|wood|circular-move|seesaw|old-cloud|car$|rotate|gear|conveyor")]
    public static partial Regex Carriers();
    [GeneratedRegex("chest|relic-reward|loot-|switch-item|ads-weapon|^key$|coin")]
    public static partial Regex Goods();
    /// <summary>They stand on their surface although their origin may lie in the middle.</summary>
    [GeneratedRegex("platform|elevator|^lift$|island|conveyor|lava|spear|spike|see-?saw|chain|cloud|sparkl|rotate|door|circular|pillar|fx$|weapons|lamp$|pipe")]
    public static partial Regex Surfaces();

    /// <summary>Kind of a floor by the word in its name.</summary>
    public static int KindOf(string level) => (level + "--").Split('-')[2] switch { "plus" => 3, "boss" => 4, "guard" => 6, "event" => 8, "shop" => 9, _ => 2 };
}
