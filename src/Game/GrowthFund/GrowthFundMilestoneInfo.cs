namespace Wickward.Game;

/// <summary>A reward of the glass house, and the stage that must be won for it.</summary>
public sealed class GrowthFundMilestoneInfo : RewardTrackMilestone
{
    public int chapterIndex, stageIndex;

    /// <summary>1 when this stage is still ahead of the progress, 0 when it is the current one, -1 when it lies behind.</summary>
    public int CompareProgressWithInput(int chapterIndex, int stageIndex) => (this.chapterIndex, this.stageIndex).CompareTo((chapterIndex, stageIndex));
}
