namespace Wickward.Game;

public static partial class GrowthFundBridge
{
    public static void CheckingNotifyOnEveryMode() { }
}
