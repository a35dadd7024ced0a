namespace Wickward.Game;

/// <summary>A stage at home, and the difficulty that is suggested for it.</summary>
public readonly record struct MapHomeChoice(int Stage, int Difficulty)
{
    /// <summary>Suggests the highest difficulty, for players who want to get further.</summary>
    public static MapHomeChoice Hardest(int stage) => new(stage, MapHomeLogic.GetHighestDifficulty(stage));

    /// <summary>Suggests the difficulty of the last time, for players who return to a stage.</summary>
    public static MapHomeChoice AsBefore(int stage) => MapHomeModel.GetLastDifficulty(stage) is { } last ? new(stage, last) : Hardest(stage);
}
