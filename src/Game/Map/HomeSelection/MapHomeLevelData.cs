namespace Wickward.Game;

/// <summary>What a stage pays on one difficulty, besides the gold of its floors.</summary>
public sealed class MapHomeLevelData
{
    /// <summary>None: every stage that has no row of its own.</summary>
    public int? stageIndex;
    public int difficultIndex;
    /// <summary>Once, when the middle floor is reached; once, for the first win; for every win.</summary>
    public List<RewardEntry> firstClearRewards1 = [], firstClearRewards2 = [], repeatRewards = [];

    /// <summary>Each stage pays the notes of another weapon; the rows name those of the first.</summary>
    public MapHomeLevelData ForStage(int stage) => new()
    {
        stageIndex = stage,
        difficultIndex = difficultIndex,
        firstClearRewards1 = WithNotes(firstClearRewards1, stage),
        firstClearRewards2 = WithNotes(firstClearRewards2, stage),
        repeatRewards = WithNotes(repeatRewards, stage),
    };

    static List<RewardEntry> WithNotes(List<RewardEntry> rewards, int stage)
    {
        var (first, own) = (EquipmentBridge.GetScrollTypeRequirement(0), EquipmentBridge.GetScrollTypeRequirement(stage % SelectCharacterBridge.GetAllClasses().Count));
        return rewards.ConvertAll(reward => reward.rewardItemId == first ? reward.Of(own) : reward);
    }
}
