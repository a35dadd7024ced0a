namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static void UpdateReceiver(string receiverKey, bool newState) => NotificationBridge.UpdateReceiver(receiverKey, newState);

    /// <summary>Every feature looks anew whether it has news; when home changes and when a popup has closed.</summary>
    public static void UpdateFeatureNotificationState()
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
    }
}
