namespace Wickward.Game;

/// <summary>Helpers for lists.</summary>
public static class UtilityExtensions
{
    /// <summary>A new list of these things in random order.</summary>
    public static List<T> Shuffle<T>(this IEnumerable<T> list)
    {
        List<T> shuffled = [.. list];
        Chance.Shuffle(shuffled);
        return shuffled;
    }
}
