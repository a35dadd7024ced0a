namespace Wickward.Game;

/// <summary>What a stage pays on one difficulty, besides the gold of its floors.</summary>
public sealed class MapHomeLevelData
{
    /// <summary>None: every stage that has no row of its own.</summary>
    public int? stageIndex;
    public int difficultIndex;
    /// <summary>Once, when the middle floor is reached; once, for the first win; for every win.</summary>
    public List<RewardEntry> firstClearRewards1 = [], firstClearRewards2 = [], repeatRewards = [];
}
