namespace Wickward.Game;

/// <summary>Gifts from the command line, to look at things without playing for them: <c>--have spell-3,world-2</c>. Each feature adds its own words when it starts.</summary>
public static class StartGifts
{
    static readonly Dictionary<string, Action> s_words = [];
    /// <summary>The words as messages show them: "spell-0 ... 7" instead of each number.</summary>
    static readonly SortedSet<string> s_told = [];
    static readonly List<Action> s_wanted = [];
    /// <summary>Words for what belongs to the player and is given at once, and words that must come before the others, as they decide who the hero is.</summary>
    static readonly HashSet<string> s_atOnce = [], s_first = [];

    /// <summary>True when the next run begins with gifts.</summary>
    public static bool AreWanted => s_wanted.Count > 0;

    /// <summary>Adds a word for each number: "spell-0", "spell-1" and so on.</summary>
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

    /// <summary>Reads the words of the command line. Call after all features have started.</summary>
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

    /// <summary>Gives the next hero everything that was asked for, once. Call after the last hero's things are cleared and before the floor is built.</summary>
    public static void Give()
    {
        foreach (var give in s_wanted) give();
        s_wanted.Clear();
    }
}
