namespace Wickward.Game;

/// <summary>Rewards of a stage in a difficulty, besides the gold of its floors.</summary>
public sealed class MapHomeLevelData
{
    /// <summary>Stage of this row; null for all that have none of their own.</summary>
    public int? stageIndex;
    public int difficultIndex;
    /// <summary>Rewards for reaching the middle floor, for the first win, and for every win.</summary>
    public List<RewardEntry> firstClearRewards1 = [], firstClearRewards2 = [], repeatRewards = [];

    /// <summary>The row for this stage. Each stage pays notes for another weapon, while the data names those for the first.</summary>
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
