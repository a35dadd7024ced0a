namespace Wickward.Game;

/// <summary>Content of a belt: its cases, and the thanks for taking so many of them.</summary>
public sealed class MerchantPackInfo
{
    public List<MerchantProductInfo> products = [];
    public List<MerchantMilestoneInfo> milestones = [];
}
