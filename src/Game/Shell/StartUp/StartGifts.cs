namespace Wickward.Game;

/// <summary>
/// What the first hero has from the beginning, for whoever wants to look at it: <c>--have spell-3,world-2</c>. Each feature adds its
/// own words when it starts.
/// </summary>
public static class StartGifts
{
    static readonly Dictionary<string, Action> s_words = [];
    /// <summary>The same for people: numbers that follow each other are told together.</summary>
    static readonly SortedSet<string> s_told = [];
    static readonly List<Action> s_wanted = [];
    /// <summary>Words for what belongs to the player, not to a hero; and for who the hero is, before what he has.</summary>
    static readonly HashSet<string> s_atOnce = [], s_first = [];

    public static bool AreWanted => s_wanted.Count > 0;

    /// <summary>One word for each number: "spell-0", "spell-1" ...</summary>
    public static void Add(string beginning, IReadOnlyList<int> numbers, Action<int> give, bool atOnce = false, bool first = false)
    {
        foreach (var number in numbers)
        {
            s_words[$"{beginning}{number}"] = () => give(number);
            if (atOnce) s_atOnce.Add($"{beginning}{number}");
            if (first) s_first.Add($"{beginning}{number}");
        }
        var isWhole = numbers.Count > 1 && numbers[^1] - numbers[0] == numbers.Count - 1;
        s_told.Add(isWhole ? $"{beginning}{numbers[0]} ... {numbers[^1]}" : string.Join(", ", numbers.Select(number => $"{beginning}{number}")));
    }

    public static void Add(string word, Action give)
    {
        s_words[word] = give;
        s_told.Add(word);
    }

    /// <summary>After all features have started.</summary>
    public static void Want(string? words)
    {
        s_wanted.Clear();
        foreach (var word in (words ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            if (s_words.TryGetValue(word, out var give))
            {
                if (s_atOnce.Contains(word)) give();
                else s_wanted.Insert(s_first.Contains(word) ? 0 : s_wanted.Count, give);
            }
            else Log.Error($"--have: no '{word}'{Spelling.Hint(word, s_words.Keys)}; there are {string.Join(", ", s_told)}");
        }
    }

    /// <summary>When whatever an earlier hero left is gone, and before the floor is built. Counts once.</summary>
    public static void Give()
    {
        foreach (var give in s_wanted) give();
        s_wanted.Clear();
    }
}
