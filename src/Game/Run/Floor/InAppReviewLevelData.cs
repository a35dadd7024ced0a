namespace Wickward.Game;

/// <summary>A floor of a certain run.</summary>
public readonly record struct InAppReviewLevelData
{
    public int runIndex { get; init; }
    public int levelIndex { get; init; }
    public int worldIndex { get; init; }
    public int ngplusIndex { get; init; }
}
