namespace Wickward.Game;

/// <summary>A thanks for taking so many cases.</summary>
public sealed class MerchantMilestoneInfo
{
    /// <summary>Cases that must be taken for it.</summary>
    public int value;
    public RewardEntry reward = new();
}
