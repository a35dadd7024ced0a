namespace Wickward.Game;

/// <summary>Takes what happened in the game: whole numbers, numbers and texts by name.</summary>
public interface IAnalyticsService
{
    void LogEvent(string name, IReadOnlyList<(string name, object value)> parameters);
}
