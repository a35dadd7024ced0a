namespace Wickward.Game;

/// <summary>Stat upgrades bought with gold.</summary>
public static partial class UpgradeBridge
{
    public static bool isHasTutorial => false;
    public static int GetTotalUpgradeLevel() => 0;
    public static void UpdateNotificationState() { }
}
