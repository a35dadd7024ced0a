namespace Wickward.Game;

/// <summary>Receives events of the game, with whole numbers, numbers and texts by name.</summary>
public interface IAnalyticsService
{
    void LogEvent(string name, IReadOnlyList<(string name, object value)> parameters);
}
