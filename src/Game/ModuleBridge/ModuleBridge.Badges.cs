namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static int RegisterEmitter(string emitterKey, Action<bool> emitterCallback) => NotificationBridge.RegisterEmitter(emitterKey, emitterCallback);
    public static void ActivateEmitter(string emitterKey) => NotificationBridge.ActivateEmitter(emitterKey);
    public static void UnRegisterEmitter(string emitterKey, int emitterId) => NotificationBridge.UnRegisterEmitter(emitterKey, emitterId);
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
        MerchantBridge.UpdateNotificationState();
        FirstPurchaseBridge.UpdateNotificationState();
    }
}
