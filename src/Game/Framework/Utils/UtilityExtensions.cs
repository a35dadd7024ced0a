namespace Wickward.Game;

public static class UtilityExtensions
{
    /// <summary>The same things in any order, as a new list.</summary>
    public static List<T> Shuffle<T>(this IEnumerable<T> list)
    {
        List<T> shuffled = [.. list];
        Chance.Shuffle(shuffled);
        return shuffled;
    }
}
