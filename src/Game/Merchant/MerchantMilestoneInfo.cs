namespace Wickward.Game;

public sealed class MerchantMilestoneInfo
{
    /// <summary>So many cases.</summary>
    public int value;
    public RewardEntry reward = new();
}
