using System.Text.Json;

namespace Wickward.Game;

/// <summary>Things whose picture has its origin in the middle: they fly or float, so a floor puts them into the middle of a cell.</summary>
static class FloatingThings
{
    static HashSet<string>? s_names;

    /// <summary>The content builder finds them among the pictures.</summary>
    public static bool Contains(string use) =>
        (s_names ??= JsonSerializer.Deserialize<HashSet<string>>(File.ReadAllBytes(Assets.PathOf("floors/floating.json")))!).Contains(use);
}
