namespace Wickward.Game;

public static partial class LuckyWheelBridge
{
    public static void Update(float time) { }
    public static void SaveData() { }
    public static void UpdateNotificationState() { }
}
