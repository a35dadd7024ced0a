namespace Wickward.Game;

/// <summary>Signals for boosters that were taken.</summary>
static class BoosterIngameController
{
    /// <summary>A booster was taken: its id, and how many of it.</summary>
    public static Signal<int, int> updateBoosterUsedEvent = new();
    public static Signal<int> activeBoosterRewardTypeEvent = new();
    public static Signal updateCurrentCoinScalingEvent = new();
}
