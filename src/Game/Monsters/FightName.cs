using System.Globalization;

namespace Wickward.Game;

/// <summary>
/// What the name of a scene asks <see cref="MonsterShow"/> for. "fight/w1-sword-2" is a monster of the second rank; "@-6" puts it 6 units to
/// the hero's left, "+Massive+Blocker" makes it a commander. "fight/level-w3-boss-1-2@30,28" is the boss of that floor in his second phase.
/// "+dies" shows the end, "+areas" a frame around everything that hurts, "+status-2" that status again and again.
/// </summary>
sealed record FightName(string What, int Rank, string? At, string[] Wishes)
{
    const float UsualDistance = 6;

    public static FightName Read(string name)
    {
        var words = name["fight/".Length..].Split('+');
        var parts = words[0].Split('@');
        var (what, at) = (parts[0], parts.Length > 1 ? parts[1] : null);
        return what.Length > 2 && what[^2] == '-' && what[^1] is >= '1' and <= '3' ? new(what[..^2], what[^1] - '1', at, words[1..]) : new(what, 0, at, words[1..]);
    }

    public bool IsFloor => What.StartsWith("level-", StringComparison.Ordinal);
    public bool Dies => Wishes.Contains("dies");
    public bool HasAreas => Wishes.Contains("areas");
    /// <summary>Distance to the right of the hero.</summary>
    public float Distance => float.TryParse(At, CultureInfo.InvariantCulture, out var distance) ? distance : UsualDistance;
    /// <summary>Number of the status; -1 for none.</summary>
    public int Status => Array.Find(Wishes, static wish => wish.StartsWith("status-", StringComparison.Ordinal)) is { } status ? int.Parse(status["status-".Length..], CultureInfo.InvariantCulture) : -1;
    public CommanderBuffType[] Buffs => [.. Wishes.Where(static wish => char.IsUpper(wish[0])).Select(Enum.Parse<CommanderBuffType>)];
}
