namespace Wickward.Game;

public static partial class FirstPurchaseBridge
{
    public static bool CanShowPopup() => false;
    public static void UpdateNotificationState() { }
}
