namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static void UpdateReceiver(string receiverKey, bool newState) => NotificationBridge.UpdateReceiver(receiverKey, newState);
    public static int RegisterEmitter(string emitterKey, Action<bool> emitterCallback) => NotificationBridge.RegisterEmitter(emitterKey, emitterCallback);
    public static void ActivateEmitter(string emitterKey) => NotificationBridge.ActivateEmitter(emitterKey);
    public static void UnRegisterEmitter(string emitterKey, int emitterId) => NotificationBridge.UnRegisterEmitter(emitterKey, emitterId);
    public static void UpdateFeatureNotificationState() => HomeBadges.Update();
}
