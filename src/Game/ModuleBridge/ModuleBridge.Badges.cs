namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static void UpdateReceiver(string receiverKey, bool newState) => NotificationBridge.UpdateReceiver(receiverKey, newState);
    public static void UpdateFeatureNotificationState() => HomeBadges.Update();
}
