namespace Wickward.Game;

/// <summary>Tells of bought levels.</summary>
public static class UpgradeController
{
    public static Signal<int> upgradeEvent = new();
}
