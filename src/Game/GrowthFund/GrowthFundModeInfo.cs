namespace Wickward.Game;

/// <summary>A shelf of the glass house, for a difficulty.</summary>
public sealed class GrowthFundModeInfo
{
    public int difficultId;
    public SpriteFrame? bannerIcon, mainBoxItemBg, mainBoxBg;
    /// <summary>Rewards in the order of chapters and stages.</summary>
    public List<GrowthFundMilestoneInfo> milestoneInfos = [];
}
