namespace Wickward.Game;

public static partial class MerchantBridge
{
    public static void UpdateNotificationState() { }
}
