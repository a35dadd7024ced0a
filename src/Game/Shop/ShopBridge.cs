namespace Wickward.Game;

public static partial class ShopBridge
{
    public static void UpdateTabType(ShopPanelTabType type) => Unbuilt.Note("shop");
    public static void UpdateNotificationState() { }
}
