namespace Wickward.Game;

public sealed class LuckyWheelReward
{
    public RewardEntry reward = new();
    /// <summary>Its share of all turns, measured by the sum of all.</summary>
    public int baseRate;
}
