namespace Wickward.Game;

/// <summary>What gold makes better for good, between runs.</summary>
public static class UpgradeBridge
{
    const string UPGRADE_NOTI_ID = "upgrade-noti-available";
    static readonly LevelModifiers s_stats = new(StatSource.Research);

    /// <summary>Nothing was ever bought, and nobody has been led to it.</summary>
    public static bool isHasTutorial => GetTotalUpgradeLevel() == 0 && !UpgradeTutorialView.IsDone;
    public static IReadOnlyList<UpgradeStatInfo> GetUpgrades() => UpgradeModel.config.statInfos;
    public static int GetUpgradeLevel(int id) => UpgradeModel.GetUpgradeLevel(id);
    public static int GetTotalUpgradeLevel() => UpgradeModel.m_totalUpgradeLevel;

    /// <summary>Once, however often it is called: at the start of the game and before each run.</summary>
    public static void RegisterModifiers()
    {
        s_stats.Apply(GetUpgrades().Select(static upgrade => (upgrade.PerLevel, Math.Min(GetUpgradeLevel(upgrade.id), upgrade.maxLevel))));
        CharacterStatsBridge.ReCalculateAllStats();
    }

    public static bool IsUnlocked(UpgradeStatInfo upgrade) => upgrade.UnlockProgress >= upgrade.unlockCondition;
    public static bool IsMaxLevel(UpgradeStatInfo upgrade) => GetUpgradeLevel(upgrade.id) >= upgrade.maxLevel;
    public static int GetCost(UpgradeStatInfo upgrade) => upgrade.GetNextLevelUpgradeCost(GetUpgradeLevel(upgrade.id));
    public static bool CanUpgrade(UpgradeStatInfo upgrade) => IsUnlocked(upgrade) && !IsMaxLevel(upgrade) && GetCost(upgrade) <= ResourceBridge.GetResource(ResourceBridge.ID_GOLD);

    /// <summary>One level for its price of this moment; false when that is not to be had.</summary>
    public static bool Upgrade(UpgradeStatInfo upgrade)
    {
        if (!CanUpgrade(upgrade)) return false;
        var cost = GetCost(upgrade);
        ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ResourceBridge.ID_GOLD, -cost, true));
        UpgradeModel.Upgrade(upgrade.id);
        if (upgrade.HasCompanion) UpgradeModel.Upgrade(upgrade.selectUpgradeTypeAddition);
        RegisterModifiers();
        UpgradeController.upgradeEvent.Raise(upgrade.id);
        UpdateNotificationState();
        TrackingManager.Log("IMPRESSION_UPGRADE_STAT", ("stat", upgrade.statType), ("coin_spend", cost), ("run_index", PanelCompleteBridge.GetShowPanelCompleteCount()));
        return true;
    }

    /// <summary>It came later than the others, and nobody has seen it yet.</summary>
    public static bool IntroduceNow(UpgradeStatInfo upgrade) => upgrade.IsGated && IsUnlocked(upgrade) && UpgradeModel.Introduce(upgrade.id);

    /// <summary>There is news when something can be bought.</summary>
    public static void UpdateNotificationState()
    {
        var any = false;
        foreach (var upgrade in GetUpgrades()) any |= upgrade.IsShown && CanUpgrade(upgrade);
        NotificationBridge.UpdateReceiver(UPGRADE_NOTI_ID, any);
    }
}
