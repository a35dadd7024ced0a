namespace Wickward.Game;

/// <summary>Event about levels that were bought.</summary>
public static class UpgradeController
{
    public static Signal<int> upgradeEvent = new();
}
