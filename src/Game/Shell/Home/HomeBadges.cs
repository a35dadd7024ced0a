namespace Wickward.Game;

/// <summary>Every feature looks anew whether it has news; when home changes and when a popup has closed.</summary>
static class HomeBadges
{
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
