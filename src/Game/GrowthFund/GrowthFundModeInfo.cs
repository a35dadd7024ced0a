namespace Wickward.Game;

public sealed class GrowthFundModeInfo
{
    public int difficultId;
    public SpriteFrame? bannerIcon, mainBoxItemBg, mainBoxBg;
    /// <summary>In the order of chapters and stages.</summary>
    public List<GrowthFundMilestoneInfo> milestoneInfos = [];
}
