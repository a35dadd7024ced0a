namespace Wickward.Game;

/// <summary>Notifications of the operating system that come by the clock.</summary>
public interface IReminderService
{
    bool IsAllowed { get; }
    void AskPermission();
    bool IsScheduled(int id);
    void Schedule(int id, string title, string text, DateTime first, TimeSpan repeat);
}
