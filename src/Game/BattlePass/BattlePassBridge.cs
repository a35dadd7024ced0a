namespace Wickward.Game;

public static partial class BattlePassBridge
{
    public static BridgeBattlePassHomeUIInfo GetHomeUIInfo() => Unbuilt.Note("battle pass", default(BridgeBattlePassHomeUIInfo));
    public static void UpdateNotificationState() { }
}
