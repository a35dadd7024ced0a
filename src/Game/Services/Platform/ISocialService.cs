namespace Wickward.Game;

/// <summary>A social network that is told when the game is opened.</summary>
public interface ISocialService
{
    bool IsReady { get; }
    void Start(Action ready);
    void ReportActivation();
    void LogEvent(string key);
}
