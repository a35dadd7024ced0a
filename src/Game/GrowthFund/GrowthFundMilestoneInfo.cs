namespace Wickward.Game;

public sealed class GrowthFundMilestoneInfo : RewardTrackMilestone
{
    public int chapterIndex, stageIndex;

    /// <summary>1 while the progress has not come here, 0 when it stands here, -1 when it is further on.</summary>
    public int CompareProgressWithInput(int chapterIndex, int stageIndex) => (this.chapterIndex, this.stageIndex).CompareTo((chapterIndex, stageIndex));
}
