namespace Wickward.Game;

public sealed class LuckyWheelReward
{
    public RewardEntry reward = new();
    /// <summary>Weight in the draw, compared with the sum of all.</summary>
    public int baseRate;
}
