namespace Wickward.Game;

/// <summary>Reminders that the operating system shows at a certain time.</summary>
public interface IReminderService
{
    bool IsAllowed { get; }
    void AskPermission();
    bool IsScheduled(int id);
    void Schedule(int id, string title, string text, DateTime first, TimeSpan repeat);
}
