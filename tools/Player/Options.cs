namespace Wickward.Player;

/// <summary>Options of the command line, the same for all that can be measured.</summary>
sealed record Options
{
    public int Seeds { get; init; } = 3;
    public int From { get; init; } = 1;
    /// <summary>Shares of what comes at him that he dodges. Below 0: nothing, and he is slow with his hands.</summary>
    public float[] Skills { get; init; } = [0, 0.5f, 0.95f];
    public List<string> Have { get; } = [];
    /// <summary>Number of runs whose earnings he owns; null = as many as when his floor or stage is won for the first time.</summary>
    public int? After { get; init; }
    public int Runs { get; init; } = 25;
    public int Stages { get; init; } = 3;
    public bool Hits { get; init; }
    public bool Breaks { get; init; }
    public bool Path { get; init; }
    public bool IsPlain { get; init; }
    public int Jobs { get; init; } = Math.Max(Environment.ProcessorCount / 2, 1);
    /// <summary>The single item that this process measures.</summary>
    public string? Item { get; init; }
    public List<string> Words { get; } = [];

    public const string Help = """
        --seeds N        how often each (3)
        --from N         the first seed: what was tuned on some is measured on others (1)
        --skill 0,0.5    how much of what comes at him he dodges (0,0.5,0.95); -1 = nothing, and with slow hands
        --have THINGS    what he has besides, as in ./play: class-2,trait-dwarfism; more than once = one line for each
        --after N        owns what one owns after so many runs (else as much as when he first wins there)
        --plain          floors: he has never learned to dash or to cast, like a newcomer
        --runs N         first-runs: the longest career (25)
        --stages N       first-runs: how many stages he has to win until then (3; 8 = the whole game)
        --break          runs: the game is closed on each floor, and goes on later
        --hits           tells the place and the moment of every hit
        --path           floors: tells where he was every two seconds
        --jobs N         so many at the same time (half of the cores)
        """;

    public static Options Parse(string[] args)
    {
        var options = new Options();
        for (var i = 0; i < args.Length; i++)
        {
            var name = args[i];
            string Value() => ++i < args.Length ? args[i] : throw new FormatException($"{name} needs a value");
            int Number() => int.TryParse(Value(), CultureInfo.InvariantCulture, out var number) && number >= 0 ? number : throw new FormatException($"{name}: '{args[i]}' is no number");
            switch (name)
            {
                case "--seeds": options = options with { Seeds = Number() }; break;
                case "--from": options = options with { From = Number() }; break;
                case "--after": options = options with { After = Number() }; break;
                case "--runs": options = options with { Runs = Number() }; break;
                case "--stages": options = options with { Stages = Number() }; break;
                case "--jobs": options = options with { Jobs = Math.Max(Number(), 1) }; break;
                case "--hits": options = options with { Hits = true }; break;
                case "--path": options = options with { Path = true }; break;
                case "--plain": options = options with { IsPlain = true }; break;
                case "--break": options = options with { Breaks = true }; break;
                case "--item": options = options with { Item = Value() }; break;
                case "--have": options.Have.Add(Value()); break;
                case "--skill":
                    options = options with { Skills = Array.ConvertAll(Value().Split(','), text => float.TryParse(text, CultureInfo.InvariantCulture, out var skill) ? skill : throw new FormatException($"--skill: '{text}' is no number")) };
                    break;
                case ['-', '-', ..]: throw new FormatException($"unknown option '{name}'");
                default: options.Words.Add(name); break;
            }
        }
        return options;
    }

    /// <summary>Whether the names on the command line mean this one; without any all are meant.</summary>
    public bool Wants(string name) => Words.Count == 0 || Words.Exists(word => name.Contains(word, StringComparison.Ordinal));
}
