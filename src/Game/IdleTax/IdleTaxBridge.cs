namespace Wickward.Game;

public static partial class IdleTaxBridge
{
    public static void UpdateNotificationState() { }
}
