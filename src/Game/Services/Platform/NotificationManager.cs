namespace Wickward.Game;

/// <summary>The daily reminder in the evening.</summary>
public static class NotificationManager
{
    public const int ID_18H = 1000;
    const string Asked = "NotificationPermissionRequested";

    public static void ScheduleLocal()
    {
        if (Platform.Reminders.IsScheduled(ID_18H)) return;
        Platform.Reminders.Schedule(ID_18H, "Continue your journey in hell now!", "Let's play and enjoy", Clock.Today.AddHours(18), TimeSpan.FromDays(1));
    }

    /// <summary>Asks for permission once, whatever the answer was.</summary>
    public static void GetNotificationPermission()
    {
        if (Platform.Reminders.IsAllowed || Store.Has(Asked)) return;
        Platform.Reminders.AskPermission();
        Store.SetInt(Asked, 1);
        Store.Save();
    }
}
