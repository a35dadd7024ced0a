namespace Wickward.Game;

public sealed class GrowthFundModeInfo
{
    public int difficultId;
    public SpriteFrame? bannerIcon, mainBoxItemBg, mainBoxBg;
    /// <summary>By rising chapters and stages.</summary>
    public List<GrowthFundMilestoneInfo> milestoneInfos = [];
}
