namespace Wickward.Game;

/// <summary>A stage at home, and the difficulty that is proposed for it.</summary>
public readonly record struct MapHomeChoice(int Stage, int Difficulty)
{
    /// <summary>For whoever wants to get further.</summary>
    public static MapHomeChoice Hardest(int stage) => new(stage, MapHomeLogic.GetHighestDifficulty(stage));

    /// <summary>For whoever comes back: as it was played there the last time.</summary>
    public static MapHomeChoice AsBefore(int stage) => MapHomeModel.GetLastDifficulty(stage) is { } last ? new(stage, last) : Hardest(stage);
}
