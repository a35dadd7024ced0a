namespace Wickward.Game;

public static partial class FreeRewardBridge
{
    public static void UpdateNotificationState() { }
}
