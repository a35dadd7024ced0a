namespace Wickward.Game;

/// <summary>A prize on the wheel.</summary>
public sealed class LuckyWheelReward
{
    public RewardEntry reward = new();
    /// <summary>Weight in the draw, compared with the sum of all.</summary>
    public int baseRate;
}
