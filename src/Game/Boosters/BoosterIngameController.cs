namespace Wickward.Game;

/// <summary>Tells of boosters that were taken.</summary>
static class BoosterIngameController
{
    /// <summary>Which one, and how many of it.</summary>
    public static Signal<int, int> updateBoosterUsedEvent = new();
    public static Signal<int> activeBoosterRewardTypeEvent = new();
    public static Signal updateCurrentCoinScalingEvent = new();
}
