namespace Wickward.Game;

/// <summary>The red dots at home.</summary>
static class HomeBadges
{
    /// <summary>Lets all features update their dots, when home is shown, a popup closes or a new day begins.</summary>
    public static void Update()
    {
        BattlePassBridge.UpdateNotificationState();
        QuestBridge.UpdateNotificationState();
        UpgradeBridge.UpdateNotificationState();
        LuckyWheelBridge.UpdateNotificationState();
        IdleTaxBridge.UpdateNotificationState();
        ShopBridge.UpdateNotificationState();
        FreeRewardBridge.UpdateNotificationState();
        EquipmentBridge.UpdateNotificationState();
        ResearchBridge.UpdateNotificationState();
        UpgradeTreeBridge.UpdateNotificationState();
        MerchantBridge.UpdateNotificationState();
        FirstPurchaseBridge.UpdateNotificationState();
        BonusResourceBridge.UpdateNotificationState();
    }
}
